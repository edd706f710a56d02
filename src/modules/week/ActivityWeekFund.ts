/*
 * Lists the days of the fund as claimable rows and puts the investment or its current day at the
 * foot. Rows and foot are worked out from ActivityWeekModel at every read, so the page holds no
 * state of its own, and WEEK_FUND_UPDATE is the event it names for changes.
 */
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { RechargeCfg } from "../config/RechargeCfg";
import { buyAfterFirstPay } from "../recharge/buyAfterFirstPay";
import { getPrizeStr } from "../recharge/prices";
import type { Claimable } from "../widgets/Claimable";
import { type ClaimFoot, ClaimPage } from "../widgets/ClaimPage";
import { ActivityWeekCtrl } from "./ActivityWeekCtrl";
import { ActivityWeekModel, tiersOf } from "./ActivityWeekModel";
import { FUND } from "./messages";

/** Pays back for a week what was put in. */
export class ActivityWeekFund extends ClaimPage {
  protected readonly title = "投资计划";
  protected readonly about = "一次投资，连领七日\n42倍返利";
  protected readonly changes = ["WEEK_FUND_UPDATE"] as const;

  protected get rows(): readonly Claimable[] {
    const [isPaid] = ActivityWeekModel.instance.fund;
    // The tier's id serves as the day number in fundState and claimFund, while the text shows
    // days, so in the weekFund rows the two have to agree.
    return tiersOf("weekFund").map(({ id, days, rewards }) => ({
      id,
      rewards,
      text: `第${days}天可领`,
      state: ActivityWeekModel.instance.fundState(id),
      lock: isPaid === 1 ? "未到领取天数" : "投资后领取",
      claim: () => ActivityWeekCtrl.instance.claimFund(id),
    }));
  }

  protected override get foot(): ClaimFoot {
    // Before any fund reply isPaid is 0, so the foot starts out with the price.
    const [isPaid, day] = ActivityWeekModel.instance.fund;
    if (isPaid === 1) return { text: `投资第${day}天` };
    const price = RechargeCfg.instance.getRecharCfgByIndex(FUND)?.price ?? 0;
    const text = `${getPrizeStr(price)}  立即投资`;
    return DeviceInfoManager.isIOSShenhe() ? { text } : { text, button: ["立即投资", () => buyAfterFirstPay(FUND)] };
  }
}
