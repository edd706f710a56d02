/*
 * Carries the identify event's traffic: event info and win logs go to the model, and the answer to
 * a draw opens the result dialog or shows an error. It remembers which kind was drawn last, so a
 * repeated draw and the ticket shown for it agree.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { WindowManager } from "../core/WindowManager";
import { noticeError } from "../notice/noticeError";
import { ActivityCizhouIdentifyGameModel } from "./ActivityCizhouIdentifyGameModel";
import * as messages from "./messages";

const RESULT = 2691;

export class ActivityCizhouIdentifyGameCtrl extends BaseCtrl {
  static get instance(): ActivityCizhouIdentifyGameCtrl {
    return BaseCtrl.single(ActivityCizhouIdentifyGameCtrl);
  }

  /**
   * Starts at 1, so a repeat has a kind to fall back on before the first draw.
   */
  private kindId = 1;

  override setup(): void {
    const model = (): ActivityCizhouIdentifyGameModel => ActivityCizhouIdentifyGameModel.instance;
    Channel.instance
      .subscribe(messages.eggs, this, (info: messages.DrawState) => model().parseActivityInfo(info))
      .subscribe(messages.wins, this, (wins: messages.Wins) => model().PareseLogsInfo(wins))
      .subscribe(messages.eggDrawn, this, ([code, count, rewards]: messages.Drawn) => {
        // The dialog gets the count along with the rewards.
        if (code === 0) WindowManager.instance.openDialog(RESULT, [count, rewards]);
        else noticeError(code);
      });
    GlobalData.dispatcher.on("BAG_UPDATE", this, () => model().checkRp());
  }

  override redDotInit(): void {
    ActivityCizhouIdentifyGameModel.instance.redDotInit();
  }

  /** What the last kind was drawn for. */
  get ticket(): number {
    // Gives the id of the first cost item, or 0 if the model doesn't know the kind or it has no
    // cost.
    const kind = ActivityCizhouIdentifyGameModel.instance.kinds.find(({ id }) => id === this.kindId);
    return kind?.cost[0]?.[0] ?? 0;
  }

  /** Without a kind the last one is drawn once more. */
  reqActivityGameDrawReward(kindId: number, count: number): void {
    // After a draw of kind 3, a call with 0 draws kind 3 again, while a call with 2 draws and
    // remembers 2. It is stored before the answer comes, so a failed draw changes it too.
    this.kindId = kindId || this.kindId;
    Channel.instance.publish(messages.drawEgg, [this.kindId, count]);
  }

  reqGetActicityLogInfo(): void {
    const { activityId, templateId } = ActivityCizhouIdentifyGameModel.instance;
    Channel.instance.publish(messages.askWins, [activityId, templateId]);
  }
}
