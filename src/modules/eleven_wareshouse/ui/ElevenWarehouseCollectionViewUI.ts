/*
 * Lays out the collectibles screen: a menu of sets on the left, and the chosen set on a shared
 * ground to its right.
 */
import { layout } from "../../../engine/layout/layout";
import { panelGround } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { SetStep } from "../SetStep";
import { setGround, setPower } from "./setParts";

/**
 * The set's parts stay inside the ground, which spans x 220 to 704 and y 140 to 1136; the step
 * box, 170 by 214, ends at 690 and 1122.
 */
export class ElevenWarehouseCollectionViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  panelGround,
  { type: "Text", var: "titleTxt", text: "藏品典藏", bold: true },
  { type: "Box", var: "menuPanel", x: 16, y: 136, width: 196, height: 1004 },
  { ...setGround, x: 220, y: 140, width: 484, height: 996 },
  { ...setPower, x: 250, y: 154 },
  { type: "Box", var: "itemPanel", x: 236, y: 210, width: 452, height: 640 },
  { type: "HTMLDivElement", var: "nameTxt", x: 248, y: 860, width: 440, height: 36, mouseEnabled: false },
  { type: "HTMLDivElement", var: "attrTxt", x: 248, y: 912, width: 260, height: 220, mouseEnabled: false },
  { type: SetStep, var: "step", x: 520, y: 908 },
]) {}
