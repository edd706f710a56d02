/*
 * Lays out a plain title and a vertical box for the effects of a group, along with the line that
 * shows one effect.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { TITLE_COLOUR } from "./tipNodes";

/**
 * Neither the dot's skin nor the line's height is fixed here, as they can differ with the state
 * and the length of the text.
 */
export class TipDescLine extends layout(ItemRender<TipDescGroupItem>, { width: 570 }, [
  { type: "Image", var: "imgDian", x: 4, y: 8, width: 20, height: 20 },
  { type: "HTMLDivElement", var: "txtHtmlDesc", x: 34, width: 530 },
]) {}

/** One effect of a group, and whether it is in force. */
export interface TipDescGroupItem {
  readonly desc: string;
  readonly isActive: boolean;
}

export class TipCompDescGroupListUI extends layout(
  ItemRender<readonly TipDescGroupItem[]>,
  { width: 600, height: 60 },
  [
    { type: "Text", var: "txtTitle", x: 28, y: 8, fontSize: 28, color: TITLE_COLOUR },
    { type: "VBox", var: "con", x: 24, y: 50 },
  ],
) {}
