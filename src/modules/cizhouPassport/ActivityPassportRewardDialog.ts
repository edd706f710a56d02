/*
 * Previews the reward of one chest and sends the claim for it. The row given on opening supplies
 * the text, the items and the group id that the button sends later.
 */
import type { RowOf } from "../../../content/table";
import { centreItems } from "../item/centreItems";
import { tasksFor } from "./ActivityCizhouPassportModel";
import { ActivityGalaxyPassportCtr } from "./ActivityGalaxyPassportCtr";
import { ActivityPassportRewardDialogUI } from "./ui/ActivityPassportRewardDialogUI";

/** What a group of finished tasks brings. */
export class ActivityPassportRewardDialog extends ActivityPassportRewardDialogUI {
  private group = 0;

  protected override initialize(): void {
    super.initialize();
    this.btnClose.on("click", this, this.close);
    this.btnGetted.on("click", this, () => {
      ActivityGalaxyPassportCtr.instance.BibleRewardReq(this.group);
      this.close();
    });
  }

  protected override setOpenParam(row: RowOf<"operation_bible"> | null): void {
    if (!row) return;
    // The server knows a group by its row's type, not by the row's id.
    this.group = row.type;
    this.labDesc.text = `完成${tasksFor(row)}个任务可领取以下奖励`;
    centreItems(this.listReward, row.award, this.width);
  }
}
