/*
 * Keeps which plans the player has invested in and how each return stands, as last told by the
 * server. Rows, prices and privileges come from the tables, and the red points are derived from
 * both. `updateInfo` replaces the whole state; the other methods only read it.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { getPropCountById } from "../common/costs";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import { PrivilegeCfg } from "../config/PrivilegeCfg";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { VipModel } from "../vip/VipModel";
import { ClaimState } from "../widgets/Claimable";
import type { Investments } from "./messages";

/** Window, red point, the privilege that allows it, and how many times the price comes back. */
export const PLANS = [
  [174, "investLoginRP", 10, 15],
  [175, "investRecruitRP", 11, 30],
  [176, "investGrowthRP", 12, 100],
] as const;

export class InvestRewardModel {
  static get instance(): InvestRewardModel {
    return ModulesUtil.getInstance(InvestRewardModel);
  }

  private plans: Investments[0] = [];
  private returns: Investments[1] = [];

  updateInfo([plans, returns]: Investments): void {
    this.plans = plans;
    this.returns = returns;
    // The red points are set first, so listeners of the event already find them up to date.
    this.investRewardPRState();
    GlobalData.dispatcher.event("INVEST_REWARD_UPDATE");
  }

  rowsOf(plan: number): readonly RowOf<"invest_reward">[] {
    return DataCfg.rows("invest_reward").filter((row) => row.plan === plan);
  }

  /**
   * A plan that the server has not listed counts as not invested.
   */
  isInvested(plan: number): boolean {
    return (this.plans.find(([known]) => known === plan)?.[1] ?? 0) > 0;
  }

  stateOf(rowId: number): ClaimState {
    return (this.returns.find(([id]) => id === rowId)?.[1] ?? ClaimState.notYet) as ClaimState;
  }

  /**
   * The lowest level that the plan's privilege names; 0, and so no demand, if there is none.
   */
  svipOf(plan: number): number {
    return PrivilegeCfg.instance.getMinLvMaxLvByType(PLANS[plan]?.[2] ?? 0)[0] ?? 0;
  }

  /** The player could invest now. */
  getIsTouZhi(plan: number): boolean {
    // Only a price in game currency can make a plan due. Holding exactly the price is enough, and
    // a plan paid by recharge has a price of 0 or less and never lights the dot this way.
    const price = this.rowsOf(plan).at(-1);
    const canPay = !!price && price.price > 0 && getPropCountById(price.currency) >= price.price;
    return !this.isInvested(plan) && VipModel.instance.vipLevel >= this.svipOf(plan) && canPay;
  }

  investRewardPRState(): void {
    // A dot is lit by a single return ready to claim or by a plan that can be bought now.
    for (const [plan, [, name]] of PLANS.entries()) {
      const waits = this.rowsOf(plan).some(({ id }) => this.stateOf(id) === ClaimState.ready);
      RedPointCtrl.instance.setRPProperty(name, waits || this.getIsTouZhi(plan));
    }
  }
}
