/*
 * Carries the targets of treasure hunters between the server and the model. Replies are subscribed
 * to once in setup and handed to the model, which keeps the state; the two claim methods only
 * send, and their outcome arrives later as a reply.
 */
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { noticeError } from "../notice/noticeError";
import * as messages from "./messages";
import { TreasureNewModel } from "./TreasureNewModel";

/** Asks for what treasure hunters have earned. */
export class TreasureNewCtrl extends BaseCtrl {
  static get instance(): TreasureNewCtrl {
    return BaseCtrl.single(TreasureNewCtrl);
  }

  override setup(): void {
    const channel = Channel.instance;
    const { instance: model } = TreasureNewModel;
    // Registers the red dot before the subscriptions, so that it is known when the first state
    // sets it.
    model.redDotInit();
    channel.subscribe(messages.targets, this, (state: Replied<typeof messages.targets>) =>
      model.UpdateXunBaoTargetReply(state),
    );
    channel.subscribe(messages.targetClaimed, this, (reply: Replied<typeof messages.targetClaimed>) => {
      // The model skips failed claims by itself, so the reply goes to both.
      noticeError(reply[0]);
      model.XunBaoTargetRewardReply(reply);
    });
    // This reply carries only a code; the status of the task changes with the next full state.
    channel.subscribe(messages.taskClaimed, this, ([code]: Replied<typeof messages.taskClaimed>) => noticeError(code));
  }

  claimReward(id: number): void {
    Channel.instance.publish(messages.claimTarget, [id]);
  }

  claimTask(id: number): void {
    Channel.instance.publish(messages.claimTask, [id]);
  }
}
