/*
 * Shows one level of the reward table as a caption and a list of items.
 */
import type { RowOf } from "../../../content/table";
import { processCfgItemsToItems } from "../common/items";
import { JiazuHuntRewardPreviewItemUI } from "./ui/JiazuHuntRewardPreviewItemUI";

/** What a level of the hunt puts into each box. */
export class JiazuHuntRewardPreviewItem extends JiazuHuntRewardPreviewItemUI {
  override setData(row: RowOf<"family_hunt_award"> | null): void {
    super.setData(row);
    // With null the caption and items of the last row stay as they were.
    if (!row) return;
    this.txtName.text = `围猎等级${row.level}级`;
    this.listRewardScore.array = processCfgItemsToItems(row.award);
  }
}
