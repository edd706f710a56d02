/*
 * Lays out the gain panel: ground, heading and the box for the cells.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

/**
 * The heading exists as picture and as text in about the same place, and GainPanel shows one of
 * them. The height of 470 is replaced for each batch.
 */
export class GainPanelUI extends layout(BaseView, { width: 720, height: 470, centerX: 0, mouseEnabled: false }, [
  {
    type: "Image",
    var: "groundImg",
    skin: "common/img_common_huode01.png",
    sizeGrid: "242,0,86,0",
    width: 720,
    height: 470,
  },
  { type: "Image", var: "headImg", centerX: 0, y: 110 },
  { type: "Text", var: "headTxt", text: "恭喜获得", font: "font_title", fontSize: 56, centerX: 0, y: 106 },
  { type: "Box", var: "itemBox", y: 206, width: 720 },
]) {}
