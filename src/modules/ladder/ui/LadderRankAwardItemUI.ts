/*
 * Lays out a row for one "tianti_award" record: the rank on the left, as picture or text, and four
 * item slots on the right.
 */
import type { RowOf } from "../../../../content/table";
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";

const slot = { type: BaseItem, y: 12, scaleX: 0.76, scaleY: 0.76 } as const;

/**
 * rankImg and rankTxt share the centre x 96 (66 + 30 and 36 + 60), so showing both puts one over
 * the other.
 */
export class LadderRankAwardItemUI extends layout(ItemRender<RowOf<"tianti_award">>, { width: 600, height: 104 }, [
  { type: "Image", skin: "common/img_claim_row.png", width: 600, height: 98 },
  { type: "Image", var: "rankImg", x: 66, y: 20, width: 60, height: 60 },
  {
    type: "Text",
    var: "rankTxt",
    x: 36,
    y: 34,
    width: 120,
    align: "center",
    fontSize: 28,
    bold: true,
    color: "#ffd592",
  },
  { ...slot, var: "item0", x: 240 },
  { ...slot, var: "item1", x: 324 },
  { ...slot, var: "item2", x: 408 },
  { ...slot, var: "item3", x: 492 },
]) {}
