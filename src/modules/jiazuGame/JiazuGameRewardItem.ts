/*
 * Fills the name and the three item slots of one reward row; null gives no name and no rewards.
 */
import { fillSlots } from "../item/fillSlots";
import { JiazuGameRewardItemUI, type RewardRow } from "./ui/JiazuGameRewardItemUI";

/** What a place in the league brings. */
export class JiazuGameRewardItem extends JiazuGameRewardItemUI {
  override setData(row: RewardRow | null): void {
    super.setData(row);
    this.nameTxt.text = row?.name ?? "";
    fillSlots([this.item1, this.item2, this.item3], row?.reward ?? []);
  }
}
