/*
 * Fills a claim page with the days of one fund, chosen by the id of the open panel. The rows join
 * the days of the table with the states in FundModel, while claims and state requests go out
 * through FundCtrl. Until the fund is bought, the foot offers the purchase with its price.
 */
import { PlatParams } from "../../base/platform/PlatParams";
import { DataCfg } from "../config/DataCfg";
import { RechargeCfg } from "../config/RechargeCfg";
import { ActivityOpenModel } from "../funcOpen/ActivityOpenModel";
import { getPrizeStr } from "../recharge/prices";
import type { Claimable } from "../widgets/Claimable";
import { type ClaimFoot, ClaimPage } from "../widgets/ClaimPage";
import { FundCtrl } from "./FundCtrl";
import { FundModel } from "./FundModel";
import { funds, type KnownFund } from "./funds";

/** The days of whichever fund has the window. */
export class FundPage extends ClaimPage {
  protected readonly changes = ["SERVER_FUND_UPDATE"] as const;

  private get fund(): KnownFund {
    // An id that no fund has falls back to the first fund, so the getter never gives undefined.
    return funds.find(({ panelId }) => panelId === this.panelId) ?? funds[0];
  }

  protected get title(): string {
    return this.fund.title;
  }

  protected get about(): string {
    return this.fund.about;
  }

  protected override get end(): number {
    return ActivityOpenModel.instance.getEndTime(this.fund.funcId);
  }

  protected override ask(): void {
    FundCtrl.instance.ask(this.fund);
  }

  protected get rows(): readonly Claimable[] {
    const { fund } = this;
    const days = DataCfg.rows("pay_tier").filter(({ event }) => event === fund.name);
    return days.map(({ id, rewards }) => ({
      id,
      text: `第${id}天可领`,
      rewards,
      state: FundModel.instance.stateOf(fund, id),
      lock: FundModel.instance.isBought(fund) ? "未到领取天数" : "投资后领取",
      // The row's id is the day itself, so the same number serves the text, the state lookup and
      // the claim.
      claim: () => FundCtrl.instance.claim(fund, id),
    }));
  }

  protected override get foot(): ClaimFoot {
    const { fund } = this;
    if (FundModel.instance.isBought(fund)) return { text: "已投资，记得每日领取" };
    // A product without a store record counts as price 0.
    const price = RechargeCfg.instance.getRecharCfgByIndex(fund.product)?.price ?? 0;
    return {
      text: "活动结束时未领取的返利随信补发",
      button: [`${getPrizeStr(price)}投资`, () => PlatParams.pay(fund.product)],
    };
  }
}
