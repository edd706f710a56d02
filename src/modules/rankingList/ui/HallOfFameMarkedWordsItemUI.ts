/*
 * Lays out one message to choose from and gives the shape of the data behind it.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";

type Choice = readonly [text: string, index: number, category: number, anonymous: number];

/**
 * The words ignore the mouse, so a tap on them counts for the row.
 */
export class HallOfFameMarkedWordsItemUI extends layout(
  ItemRender<Choice>,
  { width: 520, height: 64, mouseEnabled: true },
  [
    {
      type: "Image",
      name: "hotArea",
      skin: "common/img_common_tongyonghd.png",
      sizeGrid: "24,24,24,24",
      width: 520,
      height: 64,
    },
    { type: "HTMLDivElement", var: "wordsTxt", x: 24, y: 12, width: 472, height: 40, mouseEnabled: false },
  ],
) {}
