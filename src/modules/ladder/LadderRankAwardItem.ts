import type { RowOf } from "../../../content/table";
import { fillSlots } from "../item/fillSlots";
import { showRankPlace } from "../widgets/showRankPlace";
import { LadderRankAwardItemUI } from "./ui/LadderRankAwardItemUI";

/** What places bring at the end of a season. */
export class LadderRankAwardItem extends LadderRankAwardItemUI {
  override setData(row: RowOf<"tianti_award"> | null): void {
    super.setData(row);
    if (!row) return;
    this.visible = row.rankRewards.length > 0;
    const [from = 0, to = 0] = row.range;
    if (from > 0) showRankPlace(from === to ? from : `${from}-${to}`, this.rankImg, this.rankTxt);
    fillSlots([this.item0, this.item1, this.item2, this.item3], row.rankRewards);
  }
}
