/*
 * Lays out a small clickable tile with a picture above a centred name, filled from one CardButton.
 * The background is 104 high in a tile of 106, which leaves two pixels free below it.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";

/** A thing on somebody's card, by its name and picture. */
export interface CardButton {
  readonly name: string;
  readonly icon: string;
}

export class CardButtonUI extends layout(ItemRender<CardButton>, { width: 150, height: 106, mouseEnabled: true }, [
  {
    type: "Image",
    var: "btn",
    skin: "common/img_common_paihang_di.png",
    sizeGrid: "20,20,20,20",
    width: 150,
    height: 104,
  },
  { type: "Image", var: "imgIcon", x: 43, y: 6, width: 64, height: 64 },
  { type: "Text", var: "txtName", y: 70, width: 150, align: "center", fontSize: 22, bold: true },
]) {}
