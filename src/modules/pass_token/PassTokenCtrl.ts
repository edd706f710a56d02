/*
 * Carries the traffic of the month passes. The public requests publish a message and return at
 * once; answers arrive through the subscriptions made in setup. Pass data goes on to
 * PassTokenModel, which stores it and renews the red points, while the other replies only report
 * how a claim, purchase or activation went and leave the model untouched.
 */
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { WindowManager } from "../core/WindowManager";
import { codeDispose, noticeError } from "../notice/noticeError";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import * as messages from "./messages";
import { PassTokenModel } from "./PassTokenModel";
import { passes } from "./passes";

/**
 * The dialog opened with the awards of a level claim.
 */
const GAINED = 900827;

/** Asks for the month passes and claims what they bring. */
export class PassTokenCtrl extends BaseCtrl {
  static get instance(): PassTokenCtrl {
    return BaseCtrl.single(PassTokenCtrl);
  }

  override setup(): void {
    // This has to run before the first request, or its answer finds no handler here. Task and
    // weekly claims share a handler because it reads nothing but the code.
    Channel.instance
      .subscribe(messages.passData, this, this.passDataReply)
      .subscribe(messages.levelsClaimed, this, this.levelsClaimed)
      .subscribe(messages.taskClaimed, this, this.taskClaimed)
      .subscribe(messages.weeklyClaimed, this, this.taskClaimed)
      .subscribe(messages.levelsBought, this, this.levelsBought)
      .subscribe(messages.passActivated, this, this.passActivated);
  }

  override redDotInit(): void {
    for (const { funcId, prefix } of Object.values(passes)) {
      // The names must match those PassTokenModel sets, which are built from the same prefix.
      RedPointCtrl.instance.registerFuncIDPropertys(funcId, [`${prefix}RewardRP`, `${prefix}TaskRP`]);
    }
  }

  ReqMonthPassData(passId: number): void {
    Channel.instance.publish(messages.askPass, [passId]);
  }

  /** Everything that can be claimed, whichever level was tapped. */
  ReqMonthPassLevelAward(passId: number): void {
    Channel.instance.publish(messages.claimLevels, [passId]);
  }

  ReqMonthPassTaskAward(passId: number, taskId: number): void {
    Channel.instance.publish(messages.claimTask, [passId, taskId]);
  }

  /** Once a week, for who has activated the pass. */
  claimWeeklyReward(passId: number): void {
    Channel.instance.publish(messages.claimWeekly, [passId]);
  }

  buyLevels(passId: number, count: number): void {
    Channel.instance.publish(messages.buyLevels, [passId, count]);
  }

  activate(passId: number): void {
    Channel.instance.publish(messages.activatePass, [passId]);
  }

  /** Levels are for sale up to the last one of the month. */
  getMaxBuyPassLevel(passId: number): number {
    // The leading 0 covers an empty list, for which Math.max would give -Infinity. Before level
    // data has come no row matches the month, so the answer is 0.
    return Math.max(0, ...PassTokenModel.instance.levelRowsOf(passId).map(({ level }) => level));
  }

  private passDataReply([passId, data]: Replied<typeof messages.passData>): void {
    // The model ignores ids other than those of its two passes.
    PassTokenModel.instance.take(passId, data);
  }

  private levelsClaimed([code, awards]: Replied<typeof messages.levelsClaimed>): void {
    // Any code but 0 is reported as an error and no dialog opens.
    if (code !== 0) noticeError(code);
    else WindowManager.instance.openDialog(GAINED, [awards, "恭喜获得"]);
  }

  private taskClaimed([code]: Replied<typeof messages.taskClaimed>): void {
    codeDispose(code, "领取成功");
  }

  private levelsBought([code]: Replied<typeof messages.levelsBought>): void {
    codeDispose(code, "购买成功");
  }

  private passActivated([code]: Replied<typeof messages.passActivated>): void {
    codeDispose(code, "激活成功");
  }
}
