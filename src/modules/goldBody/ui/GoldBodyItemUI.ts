/*
 * Lays out one row of the bonus list: background, text and a mark for what has been reached.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";

/**
 * Must match the pairs that GoldBodyAlert puts into its list.
 */
type Row = readonly [isReached: boolean, text: string];

/**
 * The text ends at 24 + 360 = 384, just before the mark at 388.
 */
export class GoldBodyItemUI extends layout(ItemRender<Row>, { width: 504, height: 88 }, [
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    width: 504,
    height: 88,
  },
  { type: "Text", var: "bonusTxt", x: 24, width: 360, height: 88, valign: "middle", fontSize: 24 },
  { type: "Image", var: "doneImg", skin: "common/img_common_yiwancheng.png", x: 388, y: 10, width: 96, height: 68 },
]) {}
