/*
 * Shows up to three offers of the week, each in a box with its first reward, its name and a price
 * button, and tells how much time is left. The recharge ids come from row 0 of week_offer, and
 * RechargeCfg turns each into an offer. Opening writes the time and fills the boxes; a later
 * ACTIVITY_WEEK_UPDATE fills the boxes again but leaves the time as it was written.
 */
import { GlobalData } from "../../base/GlobalData";
import { PlatParams } from "../../base/platform/PlatParams";
import { Text } from "../../engine/text/Text";
import { Button } from "../../engine/ui/Button";
import { BeijingDate } from "../../utils/BeijingDate";
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import { timeStampToDayHourMin } from "../common/timeFormats";
import { RechargeCfg } from "../config/RechargeCfg";
import { WindowManager } from "../core/WindowManager";
import { BaseItem } from "../item/BaseItem";
import { getPrizeStr } from "../recharge/prices";
import { ActivityWeekModel } from "./ActivityWeekModel";
import { ActivityBuyDialogUI } from "./ui/ActivityBuyDialogUI";

/**
 * A window id for WindowManager, whereas LOGINS is a function id for BottomTabCtrl.
 */
const TASKS = 2772;
/** The rewards for coming on days of a week in which the player has paid. */
const LOGINS = 5600;
const DAY = 86_400_000;
const WEEK = 7;

/** Sells what the week has on offer. */
export class ActivityBuyDialog extends ActivityBuyDialogUI {
  protected override initialize(): void {
    super.initialize();
    this.closeOnSide = true;
    this.btn1.on("click", this, () => {
      this.close();
      WindowManager.instance.openDialog(TASKS);
    });
    this.btn2.on("click", this, () => {
      this.close();
      BottomTabCtrl.instance.openTabByFunc(LOGINS);
    });
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "ACTIVITY_WEEK_UPDATE", this, this.fill);
    this.addAutoRegisteRedPoint(this.rp1, ["activityWeek"]);
    this.addAutoRegisteRedPoint(this.rp2, ["activityPay"]);
  }

  override onOpened(): void {
    super.onOpened();
    this.timeTex.text = `剩余时间：${timeStampToDayHourMin(weekEnd(GlobalData.serverTime))}`;
    this.fill();
  }

  private fill(): void {
    const recharges = ActivityWeekModel.instance.getCfg(0)?.recharges ?? [];
    const isSold = ActivityWeekModel.instance.checkPay();
    for (const [i, box] of [this.box0, this.box1, this.box2].entries()) {
      // A missing id becomes 0, and a box whose lookup gives null is hidden. With two recharges
      // the third box looks up 0.
      const offer = RechargeCfg.instance.getRecharCfgByIndex(recharges[i] ?? 0);
      box.visible = offer !== null;
      if (!offer) continue;
      const [item, price, button] = ["item", "price", "goBtn"].map((name) => box.getChildByName(name));
      const [reward] = offer.rewards;
      if (item instanceof BaseItem && reward) item.dataSource = [reward[0], reward[1], 0, null];
      if (price instanceof Text) price.text = offer.name;
      if (!(button instanceof Button)) continue;
      button.label = getPrizeStr(offer.price);
      button.gray = !isSold;
      // fill runs again on each update, so the old handler has to go first, or one click would
      // call pay once for every fill so far. This also strips the button when selling has ended
      // since the last fill.
      button.offAll("click");
      if (isSold) button.on("click", null, () => PlatParams.pay(offer.index));
    }
  }
}

/** The end of the coming Monday, or of today when today is one. */
function weekEnd(now: number): number {
  const today = new BeijingDate(now);
  // A 7 becomes 0, so a Sunday numbered either way is treated alike below.
  const weekday = today.getWeek() % WEEK;
  // Days until Monday: Sunday (0) gives 1, Monday 0, Tuesday 8 - 2 = 6 and Saturday 8 - 6 = 2.
  const ahead = weekday <= 1 ? 1 - weekday : WEEK + 1 - weekday;
  // Zone_offset comes off after the rounding; taken off before, it would move the hour at which
  // the day is cut.
  const midnight = Math.floor(today.getTime() / DAY) * DAY - BeijingDate.Zone_offset;
  // On a Wednesday ahead is 5, so the end is 6 days after that day's midnight, less one
  // millisecond.
  return midnight + (ahead + 1) * DAY - 1;
}
