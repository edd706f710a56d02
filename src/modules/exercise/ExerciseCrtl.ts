/*
 * Carries the cultivation messages between the server and ExerciseModel. Requests go out through
 * the small public methods, and news comes back through handlers that store it in the model, which
 * then tells the views by events. The claim replies carry only a code, so they refresh the display
 * or report an error but store nothing.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { FuncOpenCtrl } from "../funcOpen/FuncOpenCtrl";
import { codeDispose, noticeError } from "../notice/noticeError";
import { ItemRenderNoticeManager } from "../widgets/ItemRenderNoticeManager";
import { ExerciseModel } from "./ExerciseModel";
import * as messages from "./messages";

const EXERCISE = 901305;

export class ExerciseCrtl extends BaseCtrl {
  static get instance(): ExerciseCrtl {
    return BaseCtrl.single(ExerciseCrtl);
  }

  override setup(): void {
    const channel = Channel.instance;
    // Both messages carry the whole state, so one handler can replace everything the model holds.
    channel.subscribe(messages.exercise, this, this.updataReply);
    channel.subscribe(messages.exerciseChanged, this, this.updataReply);
    channel.subscribe(messages.exerciseTaskChanged, this, this.updataTask);
    channel.subscribe(messages.exerciseTaskClaimed, this, this.LLTaskAward);
    channel.subscribe(messages.exerciseDayClaimed, this, this.LLDayAward);
    FuncOpenCtrl.instance.registeFuncReq(EXERCISE, messages.askExercise);
    // Asked last, when the handlers above are already subscribed to take the answer.
    this.getLilianInfo();
  }

  getLilianInfo(): void {
    Channel.instance.publish(messages.askExercise);
  }

  getLiLianTaskAward(taskId: number): void {
    Channel.instance.publish(messages.claimExerciseTask, [taskId]);
  }

  getLiLianDayAward(): void {
    Channel.instance.publish(messages.claimExerciseDay);
  }

  private updataReply(info: messages.Exercise): void {
    ExerciseModel.instance.saveData(info);
  }

  private updataTask(task: readonly [messages.TaskRecord]): void {
    ExerciseModel.instance.saveTaskData(task);
  }

  /**
   * ExerciseItem notes the index of the tapped row before it asks. Success announces the task
   * list, whereas a refusal clears that index so that no row is left marked for a claim.
   */
  private LLTaskAward([code]: readonly [code: number]): void {
    if (code === 0) {
      GlobalData.dispatcher.event("LILIAN_UPDATA_TASK_LIST");
      ExerciseModel.instance.setDotDis();
      return;
    }
    // Its row has nothing to show.
    ItemRenderNoticeManager.instance.index = null;
    noticeError(code);
  }

  private LLDayAward([code]: readonly [code: number]): void {
    codeDispose(code, "领取成功");
    if (code === 0) ExerciseModel.instance.setDotDis();
  }
}
