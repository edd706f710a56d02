/*
 * Carries the god event's traffic between server and client. Requests are published and return
 * nothing; answers arrive later through the subscriptions made in setup. State, trials and wins
 * are handed to the model, which stores them and fires the events that pages listen to. Answers to
 * an action end in an alert or a notice instead.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { openAlert } from "../commonAlert/openAlert";
import { codeDispose, noticeError } from "../notice/noticeError";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import type { ItemRecord } from "../player/messages";
import { ActivityCizhouGodBlessingGameModel } from "./ActivityCizhouGodBlessingGameModel";
import * as messages from "./messages";

/**
 * Length of the lock's code; this many right digits open it.
 */
const DIGITS = 4;

export class ActivityCizhouGodBlessingGameCtrl extends BaseCtrl {
  static get instance(): ActivityCizhouGodBlessingGameCtrl {
    return BaseCtrl.single(ActivityCizhouGodBlessingGameCtrl);
  }

  override setup(): void {
    // A function, so the model is looked up when a message comes in and not while setup runs.
    const model = (): ActivityCizhouGodBlessingGameModel => ActivityCizhouGodBlessingGameModel.instance;
    Channel.instance
      .subscribe(messages.god, this, (state: messages.GodState) => model().setState(state))
      .subscribe(messages.trials, this, (trials: messages.Trials) => model().setTrials(trials))
      .subscribe(messages.godWins, this, ([kind, wins]: Replied<typeof messages.godWins>) =>
        model().setWins(kind, wins),
      )
      .subscribe(messages.trialClaimed, this, ([code]: readonly [code: number]) => codeDispose(code, "领取成功"))
      .subscribe(messages.shareCounted, this, ([code]: readonly [code: number]) => noticeError(code))
      .subscribe(messages.prayed, this, this.prayed)
      .subscribe(messages.lockTried, this, this.lockTried);
    // The red dot depends on how many tickets are in the bag, so it has to be checked again
    // whenever the bag changes, even without news from the event.
    GlobalData.dispatcher.on("BAG_UPDATE", this, () => model().checkRp());
  }

  override redDotInit(): void {
    ActivityCizhouGodBlessingGameModel.instance.redDotInit();
  }

  reqGodBlessingDrawReward(kind: number, count: number): void {
    Channel.instance.publish(messages.pray, [kind, count]);
  }

  reqGodTaskReceive(taskId: number): void {
    Channel.instance.publish(messages.claimTrial, [taskId]);
  }

  reqShareTaskComplete(position: number, digit: number): void {
    Channel.instance.publish(messages.clueShared, [position, digit]);
  }

  askState(): void {
    Channel.instance.publish(messages.askGod);
  }

  askTrials(): void {
    Channel.instance.publish(messages.askTrials);
  }

  /**
   * A kind of 1 asks for the player's own wins. The answer carries its kind back, which tells the
   * model which list to replace.
   */
  askWins(kind: number): void {
    Channel.instance.publish(messages.askGodWins, [kind]);
  }

  /**
   * Takes exactly four digits, in the order of the lock.
   */
  tryLock([first, second, third, fourth]: readonly [number, number, number, number]): void {
    Channel.instance.publish(messages.tryLock, [first, second, third, fourth]);
  }

  private prayed([code, rewards]: Replied<typeof messages.prayed>): void {
    // The alert wants full item records, so the id and count pairs are filled up: [501, 3] becomes
    // [501, 3, 0, null].
    if (code === 0) openAlert(315, [rewards.map(([id, count]): ItemRecord => [id, count, 0, null])]);
    else noticeError(code);
  }

  private lockTried([code, right]: Replied<typeof messages.lockTried>): void {
    if (code !== 0) noticeError(code);
    else {
      // With 4 right the success text is shown and the second argument is false; with 2 right the
      // text says that two digits are right and it is true.
      const text = right === DIGITS ? "密码正确，天神赐福！" : `有${right}位数字正确`;
      SystemNoticeManager.instance.addNotice(text, right < DIGITS);
    }
    // Fired after a failed try as well, so listeners refresh whatever the outcome.
    GlobalData.dispatcher.event("ActivityCizhouGodPuzzleInfoUpdata");
  }
}
