/*
 * Lays out one set as a card: name and power on top, members on the left, the step box on the
 * right, attributes along the bottom. The step box ends at y 286, just above the attributes at
 * 290.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { SetStep } from "../SetStep";
import { setGround, setPower } from "./setParts";

export class ElevenWarehouseSuitItemUI extends layout(ItemRender<number>, { width: 680, height: 328 }, [
  { ...setGround, width: 680, height: 328 },
  { type: "HTMLDivElement", var: "nameTxt", x: 20, y: 12, width: 420, height: 36, mouseEnabled: false },
  { ...setPower, x: 440, y: 6 },
  { type: "Box", var: "itemPanel", x: 16, y: 56, width: 474, height: 226 },
  { type: "HTMLDivElement", var: "attrTxt", x: 20, y: 290, width: 640, height: 30, mouseEnabled: false },
  { type: SetStep, var: "step", x: 500, y: 72 },
]) {}
