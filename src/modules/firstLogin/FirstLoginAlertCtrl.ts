import { GlobalData } from "../../base/GlobalData";
import { BaseCtrl } from "../common/BaseCtrl";
import { TimeUtil } from "../common/TimeUtil";
import { WindowManager } from "../core/WindowManager";
import { whenQuiet } from "../core/whenQuiet";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { MainCtrl } from "../main/MainCtrl";

const [DAILY, FIRST_LOGIN] = [5700, 5701];
const [ALERT, DAILY_ALERT] = [363, 3200];

/** Offers the gift of the first login as soon as it is there, and once a day what logging in brings each day. */
export class FirstLoginAlertCtrl extends BaseCtrl {
  static get instance(): FirstLoginAlertCtrl {
    return BaseCtrl.single(FirstLoginAlertCtrl);
  }

  /** The end of the day on which the daily gift was shown last. */
  private shownUntil = 0;

  override setup(): void {
    this.shownUntil = 0;
    GlobalData.dispatcher.on("FUNC_OPEN_UPDATE", this, this.checkOpenLoginAlert);
    GlobalData.dispatcher.on("ON_ACTIVITY_DAILYREWARD", this, this.checkOpenDaily);
  }

  openDaily(): void {
    this.shownUntil = TimeUtil.getNextDay();
    whenQuiet(() => WindowManager.instance.openDialog(DAILY_ALERT), ALERT);
  }

  private checkOpenLoginAlert(funcIds: readonly number[]): void {
    if (funcIds.includes(FIRST_LOGIN) && FuncOpenModel.instance.getFuncIsOpen(FIRST_LOGIN)) {
      WindowManager.instance.openDialog(ALERT);
    }
  }

  /** Until the first gift is taken, the daily one comes after it. */
  private checkOpenDaily(): void {
    const { instance } = FuncOpenModel;
    const isDue = instance.getFuncIsOpen(DAILY) && MainCtrl.instance.checkHasLoginReward(DAILY);
    if (!isDue || instance.getFuncIsOpen(FIRST_LOGIN) || this.shownUntil === TimeUtil.getNextDay()) return;
    this.openDaily();
  }
}
