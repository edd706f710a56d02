/*
 * Fills one row of a ranking from its tuple: the place goes through `showRankPlace`, the rewards
 * become item data for the inner list.
 */
import { formatItemData } from "../common/items";
import { showRankPlace } from "../widgets/showRankPlace";
import type { RankResultRow } from "./CommonRankResultPnlInfo";
import { CommonRankResultItemUI } from "./ui/CommonRankResultItemUI";

/** A place, who holds it, and what it brings. */
export class CommonRankResultItem extends CommonRankResultItemUI {
  override setData(row: RankResultRow | null): void {
    super.setData(row);
    // Null still reaches the base class, but the old texts stay.
    if (!row) return;
    const [rank, name, rewards] = row;
    showRankPlace(rank, this.rankImg, this.rankTxt);
    this.nameTxt.text = name;
    this.rewardList.array = formatItemData(rewards);
  }
}
