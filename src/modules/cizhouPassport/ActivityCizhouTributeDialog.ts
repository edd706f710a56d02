/*
 * Shows the rewards of the purchase group and starts the payment for it, closing as soon as the
 * payment has been handed over.
 */
import { PlatParams } from "../../base/platform/PlatParams";
import { centreItems } from "../item/centreItems";
import { ActivityCizhouPassportModel } from "./ActivityCizhouPassportModel";
import { ActivityCizhouTributeDialogUI } from "./ui/ActivityCizhouTributeDialogUI";

const OF_PURCHASE = 0;

/** Sells the passport, and shows what comes with it. */
export class ActivityCizhouTributeDialog extends ActivityCizhouTributeDialogUI {
  protected override initialize(): void {
    super.initialize();
    this.btnClose.on("click", this, this.close);
    this.btnCharge.on("click", this, () => {
      PlatParams.pay(ActivityCizhouPassportModel.instance.ChargeId);
      this.close();
    });
  }

  override onOpened(): void {
    super.onOpened();
    const model = ActivityCizhouPassportModel.instance;
    const rows = model.getActivityCizhouPassportCfg(model.TemplateId, OF_PURCHASE);
    // The rewards come from the last purchase row, whereas ChargeId reads the first. Without rows
    // the list is empty.
    centreItems(this.listReward, rows.at(-1)?.award ?? [], this.width);
  }
}
