/*
 * Connects the event's messages with the model. Subscriptions come first in setup, then the red
 * points, then a request for each event, so that a reply finds both its handler and its red point
 * ready. Incoming states go to CenbotresModel, which tells the views; claims go out from here, and
 * their reply only brings a code to notice.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { noticeError } from "../notice/noticeError";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { CenbotresModel, EVENTS } from "./CenbotresModel";
import * as messages from "./messages";

/** Hears how far the player is with the tasks of each day, and claims what they bring. */
export class CenboTresCtrl extends BaseCtrl {
  static get instance(): CenboTresCtrl {
    return BaseCtrl.single(CenboTresCtrl);
  }

  override setup(): void {
    const channel = Channel.instance;
    channel.subscribe(messages.eventState, this, this.getActivitySevenDayRes);
    channel.subscribe(messages.taskClaimed, this, ([code]: Replied<typeof messages.taskClaimed>) => noticeError(code));
    // The body of this message has the same order as the parameters of update, so it can be
    // spread.
    channel.subscribe(messages.eventChanged, this, (change: Replied<typeof messages.eventChanged>) =>
      CenbotresModel.instance.update(...change),
    );
    for (const func of EVENTS) RedPointCtrl.instance.registeOneFuncId(`cenbotresRP${func}`, func);
    for (const func of EVENTS) this.getActivitySevenDayReq(func);
  }

  getActivitySevenDayReq(func: number): void {
    Channel.instance.publish(messages.askEvent, [func]);
  }

  ActivitySevenDayRewardReq(func: number, taskId: number): void {
    Channel.instance.publish(messages.claimTask, [func, taskId]);
  }

  private getActivitySevenDayRes([[tasks], awards, points, func]: Replied<typeof messages.eventState>): void {
    // This body is ordered differently and wraps the tasks in an array that may be empty, hence
    // the fallback. update raises its own event before the one below.
    CenbotresModel.instance.update(func, points, tasks ?? [], awards);
    GlobalData.dispatcher.event("CENBOTRES_ALL_RECORD");
  }
}
