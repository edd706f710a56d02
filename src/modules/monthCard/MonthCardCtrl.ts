/*
 * Links the month card, boss rewards and passes to the server. What the server tells is handed to
 * MonthCardModel, which stores it, renews the red points and sends an event to the views. Claims
 * go the other way as plain requests, and their answers just produce a notice.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { codeDispose } from "../notice/noticeError";
import { MonthCardModel } from "./MonthCardModel";
import * as messages from "./messages";

const model = (): MonthCardModel => MonthCardModel.instance;
/**
 * Reads the first element alone, so it also fits passClaimed, whose answer carries an id after the
 * code.
 */
const sayHow = ([code]: readonly [code: number, ...rest: unknown[]]): void => codeDispose(code, "领取成功");

/** Speaks with the server of the month card and of the passes. */
export class MonthCardCtrl extends BaseCtrl {
  static get instance(): MonthCardCtrl {
    return BaseCtrl.single(MonthCardCtrl);
  }

  override setup(): void {
    Channel.instance
      .subscribe(messages.monthCard, this, (info) => model().getMonthCardInfoReply(info))
      .subscribe(messages.monthCardChanged, this, (info) => model().updateMonthCardInfo(info))
      .subscribe(messages.cardDayClaimed, this, sayHow)
      .subscribe(messages.bossKills, this, ([earned, given]) => model().takeBossKills(earned, given))
      .subscribe(messages.bossKillsClaimed, this, sayHow)
      .subscribe(messages.passes, this, (told) => model().s2cMontlyPassRes(told))
      .subscribe(messages.passClaimed, this, sayHow);
    // The red points are worked out again on these two events as well, though no month card
    // message has come.
    for (const event of ["BAG_UPDATE", "ON_ACTIVITY_DAILYREWARD"] as const) {
      GlobalData.dispatcher.on(event, this, () => model().checkRP());
    }
  }

  /**
   * Three separate requests, because card, boss rewards and passes are answered by separate
   * messages.
   */
  override requstData(): void {
    Channel.instance.publish(messages.askMonthCard);
    Channel.instance.publish(messages.askBossKills, []);
    Channel.instance.publish(messages.askPasses);
  }

  getMonthCardReward(day: number): void {
    Channel.instance.publish(messages.claimCardDay, [day]);
  }

  GetWeekCardKillBossReward(): void {
    Channel.instance.publish(messages.claimBossKills, []);
  }

  /**
   * The second field of the message may be null, and is sent so here.
   */
  c2sMonthlyPassGetAwardRes(passId: number): void {
    Channel.instance.publish(messages.claimPass, [passId, null]);
  }
}
