/*
 * Connects the network channel with TeamAcientModel: replies go into the model, and requests go
 * out from here. setup() has to run first, as it subscribes to the replies and sends the first
 * question.
 */
import { timer } from "../../engine/time/Timer";
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { noticeError } from "../notice/noticeError";
import { teamAcientFacts } from "./facts";
import * as messages from "./messages";
import { TeamAcientModel } from "./TeamAcientModel";

const FIRST_QUESTION_MS = 2000;

export class TeamAcientCtrl extends BaseCtrl {
  static get instance(): TeamAcientCtrl {
    return BaseCtrl.single(TeamAcientCtrl);
  }

  override setup(): void {
    const model = (): TeamAcientModel => TeamAcientModel.Instance;
    // The reply to a claim carries a code that goes to noticeError; the model's claimed values
    // change through the tomb message instead.
    Channel.instance
      .subscribe(messages.tomb, this, (info) => model().acientTombInfoReply(info))
      .subscribe(messages.goalClaimed, this, ([code]) => noticeError(code))
      .subscribe(messages.tombSettled, this, (settled) => model().acientTombCopyResolution(settled))
      .subscribe(messages.tombFloor, this, (floor) => model().floorBegins(floor));
    // Lets the facts module reach the model through a callback.
    teamAcientFacts.onTeamExpStart = () => model().onTeamExpStart();
    model().registTime();
    // The first question waits two seconds after setup; before an answer, the model's counters
    // stay at 0.
    timer.after(FIRST_QUESTION_MS, this, this.acientTombInfoReq);
  }

  acientTombInfoReq(): void {
    Channel.instance.publish(messages.askTomb);
  }

  /**
   * The type is CUMULATED or BEST, as the achievement dialog passes it.
   */
  acientTombRewardReq(type: number): void {
    Channel.instance.publish(messages.claimGoal, [type]);
  }
}
