/*
 * Lays out one row of a ranking, with the place, the name and a list of rewards that scrolls
 * sideways.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";
import type { RankResultRow } from "../CommonRankResultPnlInfo";

const text = { type: "Text", height: 100, align: "center", valign: "middle", fontSize: 24, color: "#ffffff" } as const;

/**
 * Picture and number of the place share the middle of the first 120 units, so only one should show
 * at a time. The reward list is scaled: 354 × 0.78 is about 276, so it ends near 592 of 600.
 */
export class CommonRankResultItemUI extends layout(ItemRender<RankResultRow>, { width: 600, height: 100 }, [
  { type: "Image", skin: "common/img_claim_row.png", sizeGrid: "24,24,24,24", width: 600, height: 100 },
  { type: "Image", var: "rankImg", x: 60, y: 50, width: 72, height: 72, anchorX: 0.5, anchorY: 0.5 },
  { ...text, var: "rankTxt", width: 120, fontSize: 28, bold: true },
  { ...text, var: "nameTxt", x: 120, width: 190, bold: true, color: "#fff3d6" },
  {
    type: "List",
    var: "rewardList",
    x: 316,
    y: 11,
    width: 354,
    height: 100,
    scaleX: 0.78,
    scaleY: 0.78,
    spaceX: 8,
    repeatY: 1,
    hScrollBarSkin: "",
    cell: BaseItem,
  },
]) {}
