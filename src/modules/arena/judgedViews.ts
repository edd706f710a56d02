import type { Text } from "../../engine/text/Text";
import type { Image } from "../../engine/ui/Image";
import { ArenaCfg } from "../config/ArenaCfg";
import type { BaseItem } from "../item/BaseItem";
import { ArenaModel } from "./ArenaModel";

const STEP = 114;

/** Lays the slots that are shown side by side, around the middle of a dialog. */
export function spreadSlots(slots: readonly BaseItem[], width: number): void {
  const shown = slots.filter(({ visible }) => visible);
  const left = (width - STEP * shown.length) / 2 + (STEP - 99) / 2;
  for (const [i, slot] of shown.entries()) slot.x = left + STEP * i;
}

interface RankTexts {
  readonly changeTxt: Text;
  readonly curRankTxt: Text;
  readonly maxRankTxt: Text;
  readonly upImg: Image;
  readonly changeRankTxt: Text;
}

/** A rank beyond the last band is none. */
export const rankText = (rank: number): string => (ArenaCfg.instance.getCfgByRank(rank) ? `${rank}` : "未上榜");

/** What the last duel has changed in the player's ranks. */
export function showJudgedRanks(view: RankTexts): void {
  const judged = ArenaModel.instance.arenaJudgeAward;
  if (!judged) return;
  const [, , rank, best, isQuick] = judged;
  view.changeTxt.visible = isQuick;
  view.curRankTxt.text = rankText(rank);
  view.maxRankTxt.text = rankText(best);
  view.upImg.visible = view.changeRankTxt.visible = rank < best;
  view.changeRankTxt.text = `${best - rank}`;
}
