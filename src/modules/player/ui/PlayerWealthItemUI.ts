/*
 * Lays out one row of the wealth list, a name on the left and its worth on the right.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";

export interface Worth {
  readonly name: string;
  readonly value: number;
}

/**
 * The layout fills neither `txtName` nor `txtValue`; that is left to the code that gets the
 * `Worth`.
 */
export class PlayerWealthItemUI extends layout(ItemRender<Worth>, { width: 568, height: 104 }, [
  { type: "Image", skin: "common/img_paihang_di.png", x: 4, y: 4, width: 560, height: 96 },
  { type: "Text", var: "txtName", x: 36, y: 34, fontSize: 32, bold: true, color: "#ffd592" },
  { type: "Text", text: "身价：", langCode: 799002, x: 300, y: 36, fontSize: 28, color: "#b8bfc8" },
  { type: "Text", var: "txtValue", x: 380, y: 36, fontSize: 28, color: "#ffffff" },
]) {}
