/*
 * Sends the wheel's requests and spreads the answers. The state goes to `PayRewardModel.take`,
 * while draws and lists of wins are stored in the model here and then announced by a signal. A
 * request returns nothing to its caller, so views have to listen for the signals.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { tellIfLeft } from "../bag/BagUtil";
import { BaseCtrl } from "../common/BaseCtrl";
import { noticeError } from "../notice/noticeError";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import * as messages from "./messages";
import { PayRewardModel } from "./PayRewardModel";

/** Speaks with the server of the wheel of the god of wealth. */
export class PayRewardCtrl extends BaseCtrl {
  static get instance(): PayRewardCtrl {
    return BaseCtrl.single(PayRewardCtrl);
  }

  override setup(): void {
    // Looked up when a message arrives, so `setup` itself doesn't need the model yet.
    const model = (): PayRewardModel => PayRewardModel.instance;
    const { dispatcher } = GlobalData;
    Channel.instance
      .subscribe(messages.wheelState, this, (state: Replied<typeof messages.wheelState>) => model().take(state))
      .subscribe(messages.drawn, this, this.drawn)
      .subscribe(messages.wealthClaimed, this, this.claimed)
      .subscribe(messages.ownWins, this, ([wins]: Replied<typeof messages.ownWins>) => {
        // Stored before the signal, so that listeners already find the new list.
        model().PayRewardNoteList = wins;
        dispatcher.event("PAYREWARD_OPENRECORD");
      })
      .subscribe(messages.allWins, this, ([wins]: Replied<typeof messages.allWins>) => {
        model().svrBroadcastList = wins;
        dispatcher.event("PAYREWARD_BROADCAST_LIST");
      });
  }

  getPayRewardInfo(): void {
    Channel.instance.publish(messages.askWheel);
  }

  GetPayRewardServerBroadcast(): void {
    Channel.instance.publish(messages.askAllWins);
  }

  payRewardRun(kind: messages.DrawKind): void {
    Channel.instance.publish(messages.drawWheel, [kind]);
  }

  getPayRewardNotes(): void {
    Channel.instance.publish(messages.askOwnWins);
  }

  /**
   * The answer to this holds a code without the grade.
   */
  getPayRewardReward(grade: number): void {
    Channel.instance.publish(messages.claimWealth, [grade]);
  }

  private drawn([code, notes]: Replied<typeof messages.drawn>): void {
    // A draw that fails leaves `noteList` with the prizes of the one before and sends no signal.
    if (code !== 0) {
      noticeError(code);
      return;
    }
    PayRewardModel.instance.noteList = notes;
    GlobalData.dispatcher.event("PAYREWARD_RUNREPLY");
    tellIfLeft("PAYREWARD_RUNREPLY", notes);
  }

  /**
   * Only tells the player how it went; the milestones change when `wheelState` comes in.
   */
  private claimed([code]: Replied<typeof messages.wealthClaimed>): void {
    if (code === 0) SystemNoticeManager.instance.addNotice("领取成功");
    else noticeError(code);
  }
}
