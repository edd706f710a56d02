/*
 * Carries the main task between the server and TaskModel. setup subscribes to the replies, ties
 * joystick events to finishTask, registers the condition that opens functions and then asks for
 * the tasks; replies and later changes end up in TaskModel.updateTaskInfo. A claim is guarded by
 * isClaiming, which getTaskAward sets and endClaim lifts, on the answer or after a wait.
 */
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { SceneCtrl } from "../../game/scene/SceneCtrl";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { canAddItemsByBagIdCount } from "../bag/BagUtil";
import { BaseCtrl } from "../common/BaseCtrl";
import { SuccessEffectCtrl } from "../common/SuccessEffectCtrl";
import { TaskCfg } from "../config/TaskCfg";
import { registerOpenCondition } from "../funcOpen/openConditions";
import { noticeError } from "../notice/noticeError";
import type { ItemRecord } from "../player/messages";
import * as messages from "./messages";
import { JOYSTICK_MOVED, JOYSTICK_RELEASED, TaskModel } from "./TaskModel";

/**
 * Longest time in milliseconds that a claim without an answer blocks the next one.
 */
const ANSWER_MS = 3000;
/** The kind of condition that opens functions with a finished main task. */
const TASK_FINISHED = 3;
/** Conditions name a main task by the number in its id. */
const idOf = (task: number): string => `m${task}`;

/** Speaks with the server about the player's main task. */
export class TaskCtrl extends BaseCtrl {
  static get instance(): TaskCtrl {
    return BaseCtrl.single(TaskCtrl);
  }

  private isClaiming = false;

  override setup(): void {
    Channel.instance
      .subscribe(messages.tasks, this, this.getTaskReply)
      .subscribe(messages.taskClaimed, this, this.getTaskAwardReply)
      .subscribe(messages.tasksChanged, this, this.updateTask)
      .subscribe(messages.clientTaskAnswered, this, this.commitTaskReply);
    GlobalData.dispatcher.on("JOY_STICK", this, this.finishTask, [JOYSTICK_MOVED]);
    GlobalData.dispatcher.on("JOY_STICKUP", this, this.finishTask, [JOYSTICK_RELEASED]);
    registerOpenCondition(TASK_FINISHED, {
      // Gives back the task's number once it is complete and 0 before; task 12 is looked up as
      // "m12".
      reached: (task) => (TaskModel.instance.isComplete(idOf(task)) ? task : 0),
      text: (task) => `完成${TaskCfg.instance.getTaskCfgById(idOf(task))?.name ?? "主线任务"}开启`,
    });
    // setup may run again, and without this check the controller would stand in the list twice.
    if (!SceneCtrl.guests.includes(this)) SceneCtrl.guests.push(this);
    this.isClaiming = false;
    this.getTask();
  }

  enterScene(): void {
    TaskModel.instance.createTaskNpc();
  }

  leaveScene(): void {
    TaskModel.instance.removeTaskNpc();
  }

  getTask(): void {
    Channel.instance.publish(messages.askTasks);
  }

  finishTask(kind: number): void {
    TaskModel.instance.finishTask(kind);
  }

  /** Claims the reward, if the bag has room for it. */
  getTaskAward(id: string): void {
    if (this.isClaiming) return;
    const rewards = TaskCfg.instance.getTaskCfgById(id)?.rewards ?? [];
    // Leaves before the lock is set, so the player can try again at once after making room.
    if (!canAddItemsByBagIdCount(rewards.map(([item, count]): ItemRecord => [item, count, 0, null]))) return;
    this.isClaiming = true;
    timer.after(ANSWER_MS, this, this.endClaim);
    Channel.instance.publish(messages.claimTask, [id]);
  }

  sendFinishClientTask(id: string): void {
    Channel.instance.publish(messages.clientTaskDone, [id]);
  }

  private getTaskReply([[first]]: Replied<typeof messages.tasks>): void {
    if (first) TaskModel.instance.updateTaskInfo(first);
  }

  private updateTask([changes]: Replied<typeof messages.tasksChanged>): void {
    const kept = changes.filter(([change]) => change !== messages.REMOVED);
    // Of several kept changes only the last reaches the model, yet isNew is true if any of them
    // was an addition. With removals alone the model isn't touched.
    const last = kept.at(-1);
    const isNew = kept.some(([change]) => change === messages.ADDED);
    if (last) TaskModel.instance.updateTaskInfo(last[1], isNew);
  }

  private getTaskAwardReply([code]: Replied<typeof messages.taskClaimed>): void {
    // The lock opens on failure too, so a refused claim can be sent again.
    this.endClaim();
    if (code === 0) SuccessEffectCtrl.instance.play("resources/icon/title/font_renwuwancheng.png");
    else noticeError(code);
  }

  private commitTaskReply([code]: Replied<typeof messages.clientTaskAnswered>): void {
    noticeError(code);
  }

  private endClaim(): void {
    // Without this, the timer of a claim answered after 1 s would still fire at 3 s and unlock a
    // second claim sent in between.
    timer.clear(this, this.endClaim);
    this.isClaiming = false;
  }
}
