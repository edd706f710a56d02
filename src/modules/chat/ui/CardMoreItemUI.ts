/*
 * Lays out a wide clickable row with a picture on the left, a name over a count, and an arrow on
 * the right.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import type { CardButton } from "./CardButtonUI";

/**
 * Takes name and icon from CardButton, so code that fills a tile from those two can fill this row
 * as well and needs to add just the count.
 */
export interface MoreRow extends CardButton {
  readonly count: number;
}

export class CardMoreItemUI extends layout(ItemRender<MoreRow>, { width: 640, height: 132, mouseEnabled: true }, [
  {
    type: "Image",
    var: "btn",
    skin: "common/img_common_paihang_di.png",
    sizeGrid: "20,20,20,20",
    width: 640,
    height: 128,
  },
  { type: "Image", var: "imgIcon", x: 28, y: 20, width: 88, height: 88 },
  { type: "Text", var: "txtName", x: 144, y: 28, fontSize: 30, bold: true, color: "#faef9f" },
  { type: "Text", var: "txtCount", x: 144, y: 72, fontSize: 22, color: "#b8bfc9" },
  { type: "Image", skin: "common/icon_common_jiantou2.png", x: 576, y: 46, width: 36, height: 34 },
]) {}
