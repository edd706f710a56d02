import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";
import { withNews } from "../common/taskNews";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { type Exercise, State, type TaskRecord } from "./messages";

export const FIRST_LEVEL = 101;
const LAST_TIP_STEP = 4;

/** Where each value stands in the news of the server. */
export const Value = { pointsToday: 1, dayStep: 2, dayState: 3, level: 4, points: 5 } as const;

/** How far the player's cultivation has come, and what today asks for it. */
export class ExerciseModel {
  static get instance(): ExerciseModel {
    return ModulesUtil.getInstance(ExerciseModel);
  }

  tasks: readonly TaskRecord[] = [];
  /** The highest level so far. */
  currLev = FIRST_LEVEL;
  /** The fourth reward of the day hasn't been claimed yet. */
  showTips = true;
  private info: readonly number[] = [];

  getOtherValue(index: number): number {
    return this.info[index] ?? 0;
  }

  saveData([tasks, ...values]: Exercise): void {
    this.tasks = tasks;
    this.info = [0, ...values];
    const level = this.getOtherValue(Value.level);
    if (level > this.currLev) {
      GlobalData.dispatcher.event("LILIAN_UPGRADE");
      this.currLev = level;
    }
    const [step, state] = [this.getOtherValue(Value.dayStep), this.getOtherValue(Value.dayState)];
    this.showTips = step < LAST_TIP_STEP || (step === LAST_TIP_STEP && state !== State.claimed);
    GlobalData.dispatcher.event("LILIAN_UPDATA");
    this.setDotDis();
  }

  saveTaskData([task]: readonly [TaskRecord]): void {
    this.tasks = withNews(this.tasks, task);
    GlobalData.dispatcher.event("LILIAN_UPDATA_TASK_LIST");
    this.setDotDis();
  }

  setDotDis(): void {
    const canClaim = this.getOtherValue(Value.dayState) === State.done;
    const isLit = canClaim || this.tasks.some(([, state]) => state === State.done);
    RedPointCtrl.instance.setRPProperty("exerciseRP", isLit);
  }
}
