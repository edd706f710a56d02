/*
 * Keeps the last state the server has sent and answers from it which days can be claimed. Each
 * update stores the state, tells the views, sets the red point and closes the function once all is
 * claimed.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { PayRewardDays } from "./messages";

const [FUNCTION, CLOSED] = [27240, 2];

/** A reward for each of the server's first days, for who has paid. */
export class PayRewardDayModel {
  static get instance(): PayRewardDayModel {
    return ModulesUtil.getInstance(PayRewardDayModel);
  }

  private info: PayRewardDays | null = null;

  updatePayRewardDay(info: PayRewardDays): void {
    // Has to come first: the listeners and both checks below read it.
    this.info = info;
    GlobalData.dispatcher.event("PAY_REWARD_UPDATE");
    RedPointCtrl.instance.setRPProperty("payRewardDayRP", this.checkCanReward());
    this.checkCloseIfAllRewardReceived();
  }

  getPayRewardCfg(day: number): RowOf<"pay_reward_day"> | null {
    return DataCfg.getCfgById("pay_reward_day", day);
  }

  getDayState(day: number): readonly [day: number, state: number] | null {
    return this.info?.[3].find(([known]) => known === day) ?? null;
  }

  /**
   * One behind the server's day: with `openDay` 3 it gives 2, so days 1 and 2 can be due.
   */
  get getCurrentDay(): number {
    return PlayerModel.instance.openDay - 1;
  }

  get getEndTime(): number {
    return this.info?.[1] ?? 0;
  }

  get getTotalPay(): number {
    return this.info?.[4] ?? 0;
  }

  get hasPay(): boolean {
    return (this.info?.[0] ?? 0) > 0;
  }

  /** The day has come and wasn't claimed. */
  isDue(day: number): boolean {
    // A day the server hasn't listed counts as state 1 and so isn't due.
    return this.hasPay && day <= this.getCurrentDay && (this.getDayState(day)?.[1] ?? 1) < 1;
  }

  checkCanReward(): boolean {
    return this.info?.[3].some(([day]) => this.isDue(day)) ?? false;
  }

  checkCloseIfAllRewardReceived(): void {
    const days = this.info?.[3] ?? [];
    // `every` is true for an empty list, so without the length check the function would close
    // before any days are known.
    if (days.length > 0 && days.every(([, state]) => state === 1)) {
      FuncOpenModel.instance.setActionOpen(FUNCTION, CLOSED);
    }
  }
}
