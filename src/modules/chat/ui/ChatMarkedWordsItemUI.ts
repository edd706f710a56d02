/*
 * Lays out one row of the phrase list, a stretched background with rich text over it. The text
 * takes no mouse input, so a press on the words reaches the background underneath.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";

/** A phrase and its place among all of them. */
export type Phrase = readonly [index: number, text: string];

export class ChatMarkedWordsItemUI extends layout(ItemRender<Phrase>, { width: 672, height: 56 }, [
  {
    type: "Image",
    name: "hotArea",
    var: "groundImg",
    skin: "chat/img_liaotian.png",
    sizeGrid: "8,8,8,8",
    width: 672,
    height: 54,
    mouseEnabled: true,
  },
  { type: "HTMLDivElement", var: "wordsHtml", x: 20, y: 6, width: 632, height: 42, mouseEnabled: false },
]) {}
