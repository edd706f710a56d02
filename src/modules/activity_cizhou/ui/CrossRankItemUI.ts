/*
 * Declares what a row of the ranking list is given and how it is laid out. The page builds a
 * CrossPlace for each place, and CrossRankItem writes it into the parts named here.
 */
import { layout } from "../../../engine/layout/layout";
import type { RankPlace } from "../../config/RankEmailCfg";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";
import type { RankRow } from "../../rankingList/messages";

/** A place, and what is ranked. */
export interface CrossPlace {
  /**
   * Rank, entry and reward row in this order; the entry is absent where nobody holds the place.
   */
  readonly place: RankPlace<RankRow>;
  readonly valueName: string;
  readonly detail?: string;
  /** What it takes to stand there, where the ranking has words of its own for it. */
  readonly asks?: string;
}

/**
 * The slots lie 76 apart, from 350 to 578, so a fifth would begin at 654, almost at the row's end
 * of 660.
 */
const item = { type: BaseItem, y: 14, scaleX: 0.7, scaleY: 0.7 } as const;
const text = { type: "Text", fontSize: 22, color: "#b8bfc9" } as const;

/**
 * The heights of nameTex and rankValue, 20 and 54, are those CrossRankItem sets for a row without
 * detail, so a change is needed in both places.
 */
export class CrossRankItemUI extends layout(ItemRender<CrossPlace>, { width: 660, height: 98 }, [
  { type: "Image", skin: "common/img_claim_row.png", width: 660, height: 98 },
  { type: "Image", var: "rankImg", x: 20, y: 20, width: 58, height: 58 },
  { ...text, var: "rankTex", x: 14, y: 33, width: 70, align: "center", fontSize: 30, bold: true, color: "#ffd592" },
  { ...text, var: "nameTex", x: 100, y: 20, width: 240, fontSize: 24, bold: true, color: "#ffffff" },
  { ...text, var: "rankValue", x: 100, y: 54, width: 250 },
  { ...text, var: "detailTex", x: 100, y: 68, width: 250, fontSize: 20 },
  { ...item, var: "reward1", x: 350 },
  { ...item, var: "reward2", x: 426 },
  { ...item, var: "reward3", x: 502 },
  { ...item, var: "reward4", x: 578 },
]) {}
