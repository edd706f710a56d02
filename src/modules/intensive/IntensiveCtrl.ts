/*
 * Sends requests to strengthen equipment and handles their answers. Records go to IntensiveModel,
 * while successful raises refresh the red dots, fire an event for the views and show the rise in
 * power. Changes to the bag, money or worn equipment also lead to a fresh look at the dots, since
 * they decide what can be paid.
 */
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { codeDispose, noticeError } from "../notice/noticeError";
import { WarDisplayCtrl } from "../warDisplay/WarDisplayCtrl";
import { IntensiveModel } from "./IntensiveModel";
import * as messages from "./messages";

/** What may change whether a level can be paid. */
const CAUSES = [
  "BAG_UPDATE",
  "BAG_DATA_GOT",
  "PLAYER_UPDATE_MONEY",
  "PLAYER_WEAR_EQUIPS",
  "PLAYER_EQUIPS_INITED",
] as const;

/** Speaks with the server about strengthening. */
export class IntensiveCtrl extends BaseCtrl {
  static get instance(): IntensiveCtrl {
    return BaseCtrl.single(IntensiveCtrl);
  }

  /**
   * Handlers are in place before the first request goes out, so its answer cannot be missed. The
   * first record and later changes share one handler.
   */
  override setup(): void {
    const channel = Channel.instance;
    channel.subscribe(messages.info, this, this.infoReply);
    channel.subscribe(messages.changed, this, this.infoReply);
    channel.subscribe(messages.raised, this, this.upGradeReply);
    channel.subscribe(messages.allRaised, this, this.oneKeyUpGradeReply);
    channel.subscribe(messages.masterRaised, this, this.masterReply);
    for (const cause of CAUSES) GlobalData.dispatcher.on(cause, this, this.lookAgain);
    channel.publish(messages.askInfo);
  }

  upGrade(part: number): void {
    Channel.instance.publish(messages.raise, [part]);
  }

  /** The server picks the parts. */
  oneKeyUpGrade(): void {
    Channel.instance.publish(messages.raiseAll);
  }

  /** Kind 1 counts all levels, kind 2 how even they are. */
  upGradeMaster(kind: number): void {
    // Callers count kinds from 1 but the message counts from 0, so kind 2 is sent as 1.
    Channel.instance.publish(messages.raiseMaster, [kind - 1]);
  }

  private lookAgain(): void {
    // Deferred because one action can fire several causes in a row, such as bag and money, and the
    // check needs only their final state.
    timer.callLater(this, this.setDotDis);
  }

  private setDotDis(): void {
    IntensiveModel.instance.setDotDis();
  }

  private infoReply(info: messages.IntensiveInfo): void {
    IntensiveModel.instance.updateValue(info);
  }

  /**
   * The code goes to noticeError in either case, but only 0 counts as success; any other code
   * leaves dots and views as they are.
   */
  private upGradeReply([code]: Replied<typeof messages.raised>): void {
    noticeError(code);
    if (code !== 0) return;
    // The array holds the event's arguments: listeners get 0 here, and the parts raised when the
    // server picked them.
    GlobalData.dispatcher.event("INTENSIVE_SUCCESS", [0]);
    this.setDotDis();
    WarDisplayCtrl.instance.showRise();
  }

  private oneKeyUpGradeReply([code, parts]: Replied<typeof messages.allRaised>): void {
    noticeError(code);
    if (code !== 0) return;
    this.setDotDis();
    // The dots are brought up to date before listeners hear of the success. Wrapping parts in an
    // array passes it as one argument.
    GlobalData.dispatcher.event("INTENSIVE_SUCCESS", [parts]);
    WarDisplayCtrl.instance.showRise();
  }

  /**
   * Unlike the other two answers, this one gives codeDispose a text for success and fires its own
   * event without arguments.
   */
  private masterReply([code]: Replied<typeof messages.masterRaised>): void {
    codeDispose(code, "升阶成功");
    if (code !== 0) return;
    this.setDotDis();
    GlobalData.dispatcher.event("UPGRADE_SUCCESS");
    WarDisplayCtrl.instance.showRise();
  }
}
