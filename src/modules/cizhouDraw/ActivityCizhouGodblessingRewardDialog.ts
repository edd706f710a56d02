/*
 * Shows a trial's rewards in a borrowed reward dialog, with the description and the claimed button
 * hidden. The rewards are the open parameter, and null gives an empty list.
 */
import { ActivityPassportRewardDialogUI } from "../cizhouPassport/ui/ActivityPassportRewardDialogUI";
import { centreItems } from "../item/centreItems";

/** What a trial brings. */
export class ActivityCizhouGodblessingRewardDialog extends ActivityPassportRewardDialogUI {
  protected override initialize(): void {
    super.initialize();
    this.labDesc.visible = this.btnGetted.visible = false;
    this.btnClose.on("click", this, this.close);
  }

  protected override setOpenParam(rewards: readonly (readonly [itemId: number, count: number])[] | null): void {
    centreItems(this.listReward, rewards ?? [], this.width);
  }
}
