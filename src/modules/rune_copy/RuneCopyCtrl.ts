/*
 * Connects the rune tower to the server: it sends the player's requests and passes the replies on
 * to RuneCopyModel, which stores them and tells the views. Requests return nothing; their outcome
 * arrives later through the handlers bound in setup.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { noticeError } from "../notice/noticeError";
import * as messages from "./messages";
import { RuneCopyModel } from "./RuneCopyModel";

export class RuneCopyCtrl extends BaseCtrl {
  static get instance(): RuneCopyCtrl {
    return BaseCtrl.single(RuneCopyCtrl);
  }

  /**
   * Handlers are bound before the first two requests go out, so no answer can arrive unheard. A
   * full state and a later change have the same shape and share one handler.
   */
  override setup(): void {
    Channel.instance
      .subscribe(messages.copy, this, this.updateRuneCopy)
      .subscribe(messages.copyChanged, this, this.updateRuneCopy)
      .subscribe(messages.dayClaimed, this, this.getRuneEveryDayAwardReply)
      .subscribe(messages.dial, this, this.updateRuneDial)
      .subscribe(messages.dialChanged, this, this.updateRuneDial)
      .subscribe(messages.dialSpun, this, this.startRuneDialReply)
      .subscribe(messages.crushed, this, this.ReqSeckillReply);
    Channel.instance.publish(messages.askCopy);
    Channel.instance.publish(messages.askDial);
    // Replies already refresh the red point in the model; this covers changes of the player's
    // strength between them.
    GlobalData.dispatcher.on("PLAYER_UPDATE_FIGHT", this, () => RuneCopyModel.instance.checkRP());
  }

  getRuneEveryDayAward(): void {
    Channel.instance.publish(messages.claimDay);
  }

  startRuneDial(): void {
    Channel.instance.publish(messages.spinDial);
  }

  private updateRuneCopy(copy: Replied<typeof messages.copy>): void {
    RuneCopyModel.instance.saveDate(copy);
  }

  /**
   * Reports the code alone; the claimed state comes with a copy message.
   */
  private getRuneEveryDayAwardReply([code]: Replied<typeof messages.dayClaimed>): void {
    noticeError(code);
  }

  private updateRuneDial(dial: Replied<typeof messages.dial>): void {
    RuneCopyModel.instance.updateRuneDial(dial);
  }

  /**
   * The prize comes before the code here. Code 0 stores the prize, and that assignment starts the
   * light in RuneDial. Another code raises DIAL_RESULT_ERROR, without which the dial would stay
   * locked as spinning.
   */
  private startRuneDialReply([prize, code]: Replied<typeof messages.dialSpun>): void {
    if (!code) {
      RuneCopyModel.instance.dialResult = prize;
      return;
    }
    noticeError(code);
    GlobalData.dispatcher.event("DIAL_RESULT_ERROR");
  }

  /** The new state of the tower comes by itself. */
  private ReqSeckillReply(): void {}
}
