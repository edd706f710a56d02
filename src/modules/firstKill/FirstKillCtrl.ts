/*
 * Carries the first kill messages between the server and the client. Incoming records go to the
 * model, a last hit award opens its dialog, and the answer to a claim becomes an event or an error
 * notice. The answer itself doesn't touch the model, which changes only with the next set of
 * records.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { WindowManager } from "../core/WindowManager";
import { noticeError } from "../notice/noticeError";
import { FirstkillModel } from "./FirstkillModel";
import * as messages from "./messages";

/**
 * Has to match the window id under which the feature table loads LastHitAwardAlert.
 */
const LAST_HIT = 901217;

export class FirstKillCtrl extends BaseCtrl {
  static get instance(): FirstKillCtrl {
    return BaseCtrl.single(FirstKillCtrl);
  }

  override setup(): void {
    Channel.instance
      .subscribe(messages.firstKills, this, ([records]) => FirstkillModel.instance.initData(records))
      .subscribe(messages.firstKillClaimed, this, this.claimed)
      .subscribe(messages.lastHitAward, this, ([rewards]) => WindowManager.instance.openDialog(LAST_HIT, rewards));
  }

  override requstData(): void {
    this.ReqFirstKillRecord();
  }

  ReqFirstKillRecord(): void {
    Channel.instance.publish(messages.askFirstKills);
  }

  /**
   * Returns at once; the outcome arrives later in claimed.
   */
  ReqFirstKillAward(claim: readonly [bossId: number, kind: number]): void {
    Channel.instance.publish(messages.claimFirstKill, claim);
  }

  /**
   * Code 0 is success. The boss and kind in the reply go unread, so listeners aren't told which
   * claim was answered.
   */
  private claimed([code]: Replied<typeof messages.firstKillClaimed>): void {
    if (code === 0) GlobalData.dispatcher.event("FIRST_SKILL_GET");
    else noticeError(code);
  }
}
