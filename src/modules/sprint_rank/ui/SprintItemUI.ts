/*
 * Lays out one way to get on: an icon 82 wide, centred with 9 at each side of a cell of 100, and
 * its caption below.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";

/** A way to get on in a sprint. */
export interface SprintWay {
  readonly id: number;
  readonly type: number;
}

export class SprintItemUI extends layout(ItemRender<SprintWay>, { width: 100, height: 120 }, [
  { type: "Image", var: "_sourceBtn", x: 9, y: 4, width: 82, height: 82, mouseEnabled: true },
  { type: "Text", var: "_desTxt", y: 90, width: 100, align: "center", fontSize: 20, color: "#b8bfc9" },
]) {}
