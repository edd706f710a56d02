/*
 * Shows the reward of the day's first payment and a button whose meaning follows the state in the
 * model's record. Opening asks for a fresh record and paints the one at hand meanwhile; the reply
 * raises the event that paints again. The button leads to a payment window or claims the reward,
 * and then closes this one.
 */
import { GlobalData } from "../../base/GlobalData";
import { DataCfg } from "../config/DataCfg";
import { WindowManager } from "../core/WindowManager";
import { firstPayFacts } from "../firstPay/facts";
import { centreItems } from "../item/centreItems";
import { ActivityCizhouCtl } from "./ActivityCizhouCtl";
import { ActivityCizhouModel } from "./ActivityCizhouModel";
import { ActivityCizhouChargeDialogUI } from "./ui/ActivityCizhouChargeDialogUI";

const [RECHARGE, FIRST_PAY] = [111, 118];
const [NOT_PAID, WAITING] = [0, 1];
/**
 * The place in this list is the state: 0 not paid, 1 waiting to be claimed, 2 claimed.
 */
const LABELS = ["充值任意金额", "领取奖励", "已领取"];

/** What the first payment of the day brings. */
export class ActivityCizhouChargeDialog extends ActivityCizhouChargeDialogUI {
  protected override initialize(): void {
    super.initialize();
    this.btnClose.on("click", this, this.close);
    this.btnCharge.on("click", this, this.goOn);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "ActivityCizhouEveryDayChargeInfoUpdata", this, this.show);
  }

  override onOpened(): void {
    super.onOpened();
    ActivityCizhouCtl.instance.activityFirstPayReq();
    this.show();
  }

  private show(): void {
    const record = ActivityCizhouModel.instance.evreyDayCharge;
    // Before the first reply there is no record, and the window stays as laid out until the event
    // comes.
    if (!record) return;
    centreItems(this.listReward, DataCfg.getCfgById("operation_fitst_day_pay", record[0])?.award ?? [], this.width);
    this.btnCharge.label = LABELS[record[3]] ?? "";
  }

  private goOn(): void {
    const state = ActivityCizhouModel.instance.evreyDayCharge?.[3];
    // With state 2, or with no record yet, neither branch applies and the button just closes the
    // window.
    if (state === NOT_PAID) toRecharge();
    else if (state === WAITING) ActivityCizhouCtl.instance.activityFirstPayGiveReq();
    this.close();
  }
}

/** Who has never paid is shown the better offer first, where there is one. */
function toRecharge(): void {
  const windows = WindowManager.instance;
  // Both conditions must hold: with giveState() at 1, or with FIRST_PAY unable to open, the plain
  // recharge window comes.
  const isFirst = firstPayFacts.giveState() <= 0 && windows.canOpen(FIRST_PAY);
  windows.open(isFirst ? FIRST_PAY : RECHARGE);
}
