/*
 * Lays out a plain list screen for sets, whose title has no text until its user sets one.
 */
import { layout } from "../../../engine/layout/layout";
import { panelGround } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";

export class ElevenWarehouseSuitViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  panelGround,
  { type: "Text", var: "titleTxt", bold: true },
  { type: "Box", var: "itemPanel", x: 20, y: 136, width: 680, height: 1010 },
]) {}
