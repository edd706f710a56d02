import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { codeDispose, noticeError } from "../notice/noticeError";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { InvestRewardModel } from "./InvestRewardModel";
import * as messages from "./messages";

export const WEEKDAYS = "一二三四五六日";
/** What is said to who wants a return too early, by the kind of its condition. */
const MISSING = ["未到达登录天数！", "当前通过的天关数不足！", "当前等级不足！", "开服天数不足！", "合服天数不足！"];

export class InvestRewardCtrl extends BaseCtrl {
  static get instance(): InvestRewardCtrl {
    return BaseCtrl.single(InvestRewardCtrl);
  }

  override setup(): void {
    const model = (): InvestRewardModel => InvestRewardModel.instance;
    for (const id of [messages.investments, messages.investmentsChanged]) {
      Channel.instance.subscribe(id, this, (told: messages.Investments) => model().updateInfo(told));
    }
    Channel.instance
      .subscribe(messages.invested, this, ([code]) => codeDispose(code, "投资成功"))
      .subscribe(messages.returnClaimed, this, ([code]) => noticeError(code));
    for (const event of ["VIP_UPDATE", "PLAYER_UPDATE_MONEY"] as const) {
      GlobalData.dispatcher.on(event, this, () => model().investRewardPRState());
    }
  }

  override requstData(): void {
    Channel.instance.publish(messages.askInvestments);
  }

  warn(kind: number, value: number): void {
    SystemNoticeManager.instance.addNotice(MISSING[kind] ?? `周${WEEKDAYS[value - 1] ?? ""}可领取！`, true);
  }

  getBuyInvestReward(plan: number): void {
    Channel.instance.publish(messages.invest, [plan]);
  }

  getInvestReward(rowId: number): void {
    Channel.instance.publish(messages.claimReturn, [rowId]);
  }
}
