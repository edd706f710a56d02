/*
 * Lays out a cell with a picture, centred with 18 on both sides, and a caption below it.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";

export class WayCellUI extends layout(ItemRender<number>, { width: 128, height: 116 }, [
  { type: "Image", var: "iconImg", x: 18, y: -8, width: 92, height: 92 },
  { type: "Text", var: "nameTxt", y: 84, width: 128, align: "center", fontSize: 20, color: "#b8bfc9" },
]) {}
