/*
 * Lays out a ranking dialog and a single row for it as two classes. RankRow is the data behind a
 * row and reaches it through ItemRender. The dialog holds the frame, a picture, four column heads
 * and the player's own rank and score at the foot.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseDialog } from "../../core/BaseDialog";
import { ItemRender } from "../../core/ItemRender";
import type { ItemRecord } from "../../player/messages";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "./dialogParts";

/** One place of a ranking. */
export interface RankRow {
  /** A number, or a text as "4-10". */
  readonly rank: number | string;
  /** Rich text; the names of a pair stand below each other. */
  readonly name: string;
  readonly score: number | string;
  readonly rewardList: readonly ItemRecord[];
  /** The player's own place stands out. */
  readonly isOwn?: boolean;
}

/**
 * Spread first in an entry, so that whatever the entry names afterwards wins.
 */
const cell = { type: "Text", align: "center", valign: "middle", fontSize: 26, color: "#ffffff" } as const;
/**
 * The picture above ends at 84 + 460 = 544, so heads at 556 leave a gap of 12.
 */
const column = { ...cell, y: 556, height: 30, fontSize: 22, color: "#ffd592" } as const;
const own = { type: "Text", y: 1048, height: 34, valign: "middle", fontSize: 24, color: "#2be45e" } as const;

/**
 * The picture of the rank is anchored at its middle, x 66, which is also the middle of the rank
 * text: 6 + 120 / 2. The reward box is scaled to 0.8 and so ends at 452 + 226 * 0.8 = 632.8, still
 * inside the row's 644.
 */
export class CommonRankAlertItemUI extends layout(ItemRender<RankRow>, { width: 644, height: 106 }, [
  { type: "Image", var: "rankbg", skin: "common/img_paihang_hong.png", width: 644, height: 106 },
  { type: "Image", var: "rankImg", x: 66, y: 53, width: 76, height: 76, anchorX: 0.5, anchorY: 0.5 },
  { ...cell, var: "txtRank", x: 6, width: 120, height: 106 },
  { type: "HTMLDivElement", var: "htmlName", x: 144, y: 14, width: 155, height: 77 },
  { ...cell, var: "txtScore", x: 372, y: 53, width: 130, height: 40, anchorX: 0.5, anchorY: 0.5 },
  { type: "Box", var: "rewardBox", x: 452, y: 13, width: 226, height: 100, scaleX: 0.8, scaleY: 0.8 },
]) {}

/**
 * The hint at y 1124 stands outside the frame, which ends at 1110.
 */
export class CommonRankAlertUI extends layout(BaseDialog, { width: 720, height: 1110 }, [
  { ...dialogFrame, width: 720, height: 1110 },
  { ...dialogTitle, text: "排行", x: 160, width: 400 },
  { ...dialogClose, x: 660, y: -12 },
  { type: "Image", skin: "common/bg_paihang_cangshuge.png", x: 38, y: 84, width: 644, height: 460 },
  { ...column, var: "txtRank", x: 44, width: 120 },
  { ...column, var: "txtName", x: 182, width: 155 },
  { ...column, var: "txtScore", x: 345, width: 130 },
  { ...column, var: "txtReward", x: 490, width: 181 },
  { ...own, var: "txtMyRank", x: 48, width: 300 },
  { ...own, var: "txtMyScore", x: 372, width: 300, align: "right" },
  { ...dialogHint, x: 160, y: 1124, width: 400 },
]) {}
