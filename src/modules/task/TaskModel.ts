import { GlobalData } from "../../base/GlobalData";
import { GameCenter } from "../../game/GameCenter";
import { ClientUnitModel } from "../../game/scene/ClientUnitModel";
import { ModulesUtil } from "../common/ModulesUtil";
import { TaskCfg } from "../config/TaskCfg";
import { DONE, type TaskRecord, UNDER_WAY } from "./messages";
import { TaskCtrl } from "./TaskCtrl";

/** The condition of tasks that only the client can watch: [what to do, column, row, radius, talk, NPC who waits there]. */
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
  private taskNpc = 0;

  get currentTaskId(): string {
    return this.taskInfo?.[0] ?? "";
  }

  updateTaskInfo(task: TaskRecord, _isNew = false): void {
    const isOther = task[0] !== this.currentTaskId;
    this.taskInfo = task;
    if (isOther && GameCenter.isLoadScene) this.createTaskNpc();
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

  /** Places whom the current task leads to; only this client knows him. */
  createTaskNpc(): void {
    this.removeTaskNpc();
    const [, , [, x = 0, y = 0, , , npcId = 0]] = this.checkClientTask();
    if (!npcId) return;
    this.taskNpc = npcId;
    ClientUnitModel.instance.createUnitAt(npcId, [x, y]);
  }

  removeTaskNpc(): void {
    if (GameCenter.instance.getRole(this.taskNpc)) ClientUnitModel.instance.removeNpcUnit([this.taskNpc]);
    this.taskNpc = 0;
  }

  private isAsked(kind: number): boolean {
    return this.taskInfo?.[1] === UNDER_WAY && this.checkClientTask()[1] === kind;
  }
}
