/*
 * Carries the revelry's messages between the channel and KuangHuanModel. setup hands replies to
 * the model, which stores them and raises the events that windows redraw on, while the request
 * methods only publish and return nothing. Limited tasks are not asked for here: they are taken
 * whenever the server tells them.
 */
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { noticeError } from "../notice/noticeError";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { KuangHuanModel } from "./KuangHuanModel";
import * as messages from "./messages";

const [REVELRY, LOGIN, LOTTERY, LIMITED] = [272, 27260, 27250, 27270];

export class KuangHuanCtrl extends BaseCtrl {
  static get instance(): KuangHuanCtrl {
    return BaseCtrl.single(KuangHuanCtrl);
  }

  override setup(): void {
    // Looked up for each message rather than once at setup.
    const model = () => KuangHuanModel.instance;
    Channel.instance
      .subscribe(messages.revelry, this, (told) => model().updateInfo(told))
      .subscribe(messages.revelryChanged, this, (told) => model().updateInfo(told))
      .subscribe(messages.revelryGiftClaimed, this, ([code]) => {
        if (code === 0) SystemNoticeManager.instance.addNotice("领取成功");
      })
      .subscribe(messages.loginTasks, this, (told) => model().LoginTaskRes(told))
      .subscribe(messages.loginTaskClaimed, this, ([code]) => {
        if (code !== 0) noticeError(code);
        // Asked for after a refusal too, so the rows show what the server holds now.
        this.LoginTaskReq();
      })
      .subscribe(messages.dicePath, this, (told) => model().DrawTurnFightRes(told))
      .subscribe(messages.diceRolled, this, (told) => {
        if (told[0] !== 0) noticeError(told[0]);
        // A failed roll is passed on as well: the window has its button disabled and waits for
        // KUANGHUAN_ROLLED to free it.
        model().DrawTurnFightRollRes(told);
      })
      .subscribe(messages.limitTasks, this, (told) => model().initData(told))
      .subscribe(messages.limitTaskClaimed, this, ([code]) => {
        if (code !== 0) noticeError(code);
      });
  }

  override redDotInit(): void {
    const points = RedPointCtrl.instance;
    // The entry is lit by either of two properties, the pages by one each. The model sets these
    // under the same names.
    points.registerFuncIDPropertys(REVELRY, ["kuanghuanLoginRP", "kuanghuanLotteryRP"]);
    points.registerFuncIDPropertys(LOGIN, ["kuanghuanLoginRP"]);
    points.registerFuncIDPropertys(LOTTERY, ["kuanghuanLotteryRP"]);
    points.registerFuncIDPropertys(LIMITED, ["kuanghuanLimitRP"]);
  }

  /**
   * Fills the model with the gift, the login tasks and the dice before a window needs them.
   */
  override requstData(): void {
    this.getKuangHuanInfo();
    this.LoginTaskReq();
    this.DrawTurnFightReq();
  }

  getKuangHuanInfo(): void {
    Channel.instance.publish(messages.askRevelry);
  }

  getKuangHuanReward(): void {
    // The claim takes one int, which is 0 in each call from here.
    Channel.instance.publish(messages.claimRevelryGift, [0]);
  }

  LoginTaskReq(): void {
    Channel.instance.publish(messages.askLoginTasks);
  }

  LoginTaskRewardReq(taskId: number): void {
    Channel.instance.publish(messages.claimLoginTask, [taskId]);
  }

  DrawTurnFightReq(): void {
    Channel.instance.publish(messages.askDicePath);
  }

  DrawTurnFightRollReq(): void {
    Channel.instance.publish(messages.rollDice);
  }

  LimitTaskReward(taskId: number): void {
    Channel.instance.publish(messages.claimLimitTask, [taskId]);
  }
}
