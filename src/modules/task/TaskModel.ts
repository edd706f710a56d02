import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";
import { TaskCfg } from "../config/TaskCfg";
import { DONE, type TaskRecord, UNDER_WAY } from "./messages";
import { TaskCtrl } from "./TaskCtrl";

/** The condition of tasks that only the client can watch: [what to do, column, row, radius]. */
const CLIENT_TASK = 1000;
export const JOYSTICK_MOVED = 1;
const WALK_TO = 3;
export const JOYSTICK_RELEASED = 4;

const AGAIN_MS = 1000;

/** The player's main task. */
export class TaskModel {
  static get instance(): TaskModel {
    return ModulesUtil.getInstance(TaskModel);
  }

  taskInfo: TaskRecord | null = null;
  /** Reported as done, and when: the server is told again only if it doesn't answer. */
  private reported = { id: "", time: 0 };

  get currentTaskId(): string {
    return this.taskInfo?.[0] ?? "";
  }

  updateTaskInfo(task: TaskRecord, _isNew = false): void {
    this.taskInfo = task;
    GlobalData.dispatcher.event("TASK_UPDATED");
  }

  checkClientTask(): readonly [isClientTask: boolean, type: number, param: readonly number[], talkId: number] {
    const params = TaskCfg.instance
      .getTaskCfgById(this.currentTaskId)
      ?.conditions.find(([kind]) => kind === CLIENT_TASK)?.[1];
    return params ? [true, params[0] ?? 0, params, params[4] ?? 0] : [false, 0, [], 0];
  }

  /** The player learns to steer: his role does nothing by itself. */
  get showJoyStick(): boolean {
    return this.isAsked(JOYSTICK_MOVED) || this.isAsked(JOYSTICK_RELEASED);
  }

  get moveToCoor(): boolean {
    return this.isAsked(WALK_TO);
  }

  finishTask(kind: number): void {
    if (!this.isAsked(kind)) return;
    const id = this.currentTaskId;
    const now = GlobalData.serverTime;
    if (this.reported.id === id && now - this.reported.time < AGAIN_MS) return;
    this.reported = { id, time: now };
    TaskCtrl.instance.sendFinishClientTask(id);
  }

  get isDone(): boolean {
    return this.taskInfo?.[1] === DONE;
  }

  /** The task is done, whether or not its reward has been claimed. */
  isComplete(id: string): boolean {
    return id === this.currentTaskId ? this.isDone : TaskCfg.instance.comesBefore(id, this.currentTaskId);
  }

  isInProgress(id: string): boolean {
    return id === this.currentTaskId && this.taskInfo?.[1] === UNDER_WAY;
  }

  private isAsked(kind: number): boolean {
    return this.taskInfo?.[1] === UNDER_WAY && this.checkClientTask()[1] === kind;
  }
}
