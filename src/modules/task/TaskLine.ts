/*
 * Shows the current task as two rows of HTML and turns a tap into the step that moves the task on.
 * TASK_UPDATED and the opening of the view both lead to taskUpdatedHandler, which reads the record
 * from TaskModel and its row from TaskCfg and picks the text by state. A daily task under way is
 * redrawn by a timer each second, which has to be stopped before another text is shown. A tap
 * reads the record afresh, so nothing about the task is kept here.
 */
import { GlobalData } from "../../base/GlobalData";
import { openLackPropAlert } from "../bag/BagUtil";
import { TimeUtil } from "../common/TimeUtil";
import { timeStampToHHMMSS } from "../common/timeFormats";
import { TaskCfg } from "../config/TaskCfg";
import { WindowManager } from "../core/WindowManager";
import { GuideCtrl } from "../guide/GuideCtrl";
import { offerOnField } from "../guide/offerOnField";
import { MissionCtrl } from "../mission/MissionCtrl";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { EXPERIENCE } from "../player/currencies";
import { VaultlogsCtrl } from "../vaultlogs/VaultlogsCtrl";
import { goToScene } from "./goToScene";
import { DONE, UNDER_WAY } from "./messages";
import { TaskCtrl } from "./TaskCtrl";
import { TaskModel } from "./TaskModel";
import { TaskLineUI } from "./ui/TaskLineUI";

const TASK_LINE = 900901;
const LEVEL = 1;
const KILL = 33;
const OTHER_MAP = 334;
const GATE = 46;
/** More than anybody ever needs: the alert shows all ways to experience. */
const MUCH_EXPERIENCE = 9_999_999;
const RESET_HOUR = 5;
const SECOND = 1000;
/** The light over a task that is done, and where it begins. */
const DONE_LIGHT = "task";
const LIGHT_X = 50;

/**
 * The hard space keeps the coloured part apart from the task's name in front of it.
 */
const inColour = (colour: string, text: string): string =>
  `<span style="color:${colour};font-size:20px">&nbsp;${text}</span>`;

/** What the player is to do next; a tap leads there, or brings the reward. */
export class TaskLine extends TaskLineUI {
  protected override initialize(): void {
    super.initialize();
    this.regGuideSpr(TASK_LINE, this);
    const { style } = this.txtTaskName;
    style.fontSize = 22;
    style.leading = 6;
    style.color = "#ffd592";
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "TASK_UPDATED", this, this.taskUpdatedHandler);
    this.addAutoListener(GlobalData.dispatcher, "SCENE_ENTER", this, this.offerToGuide);
    this.addAutoListener(this, "click", this, this.clickTaskHandler);
  }

  /**
   * The task may have been named before this view listened, so it is drawn once without waiting
   * for an event.
   */
  override onOpened(): void {
    super.onOpened();
    this.taskUpdatedHandler();
  }

  /**
   * The countdown loop and the light are started by hand and so are ended by hand here.
   */
  protected override removeListeners(): void {
    super.removeListeners();
    this.clearTimer(this, this.showCountdown);
    this.removeEffect(DONE_LIGHT);
  }

  private offerToGuide(): void {
    offerOnField(TASK_LINE, this);
  }

  private taskUpdatedHandler(): void {
    const task = TaskModel.instance.taskInfo;
    const row = task && TaskCfg.instance.getTaskCfgById(task[0]);
    this.visible = !!row;
    if (!task || !row) return;
    // Stops the countdown of the task before. Without this, its next tick would draw over the text
    // that is set below.
    this.clearTimer(this, this.showCountdown);
    const [id, state, [node]] = task;
    if (state !== DONE) this.removeEffect(DONE_LIGHT);
    if (state === DONE) {
      this.addEffect(DONE_LIGHT, DONE_LIGHT, this).pos(LIGHT_X, 0).mouseEnabled = false;
      this.show(row.name + inColour("#AEFF00", "(已完成)"), row.desc);
    } else if (state !== UNDER_WAY) {
      this.show("", row.desc);
    } else if (TaskCfg.instance.isDaily(id)) {
      this.showCountdown();
      this.timerLoop(SECOND, this, this.showCountdown);
    } else {
      // Only the first node is shown. A count below zero reads as zero: [33, -2, 10] gives (0/10),
      // and a task without nodes gives (0/0).
      const [, count = 0, goal = 0] = node ?? [];
      this.show(row.name + inColour("#FF3E3E", `(${Math.max(0, count)}/${goal})`), row.desc);
    }
  }

  private showCountdown(): void {
    const row = TaskCfg.instance.getTaskCfgById(TaskModel.instance.currentTaskId);
    if (!row) return;
    const today = TimeUtil.getZeroTimeStampByTimeStamp(GlobalData.serverTime, RESET_HOUR);
    // At 04:59:58 today's five o'clock is still ahead and 00:00:02 is shown. At exactly 05:00:00
    // it is no longer greater than the server's time, so the next day's is taken and 24:00:00 is
    // shown.
    const reset = today > GlobalData.serverTime ? today : TimeUtil.getNextDay(RESET_HOUR);
    this.show(row.name + inColour("#FF3E3E", `重置时间：${timeStampToHHMMSS(reset)}`), row.desc);
  }

  private show(first: string, second: string): void {
    this.txtTaskName.innerHTML = `${first}<br/><span style="color:#fffffe;font-size:20px">${second}</span>`;
  }

  private clickTaskHandler(): void {
    const task = TaskModel.instance.taskInfo;
    if (!task) return;
    const [id, state] = task;
    if (state === DONE) {
      TaskCtrl.instance.getTaskAward(id);
      return;
    }
    const row = TaskCfg.instance.getTaskCfgById(id);
    if (!row) return;
    // The first condition of either kind decides. With neither, the fallback makes decides 0 and
    // the tap goes on below; the conditions [[33, [10]]] do so.
    const [decides, [, mapId = 0]] = row.conditions.find(([kind]) => kind === LEVEL || kind === OTHER_MAP) ?? [0, []];
    if (decides === LEVEL) openLackPropAlert(EXPERIENCE, MUCH_EXPERIENCE);
    else if (decides === OTHER_MAP) VaultlogsCtrl.instance.moveTo(mapId);
    // These two kinds end here: the row's guide and function are not looked at.
    if (decides > 0) return;
    // The scene is the second parameter of the first condition. [33, [10]] has none, so lair is 0,
    // goToScene returns false and the notice appears.
    const [kind, [, lair = 0]] = row.conditions[0] ?? [0, []];
    if (kind === KILL && !goToScene(lair)) SystemNoticeManager.instance.addNotice("正在寻路扫荡怪物中", true);
    if (row.guideId > 0) GuideCtrl.instance.forceTriggerrGuide(row.guideId);
    // Comes on top of the walk or notice above, not instead of it. Function 46 goes to the mission
    // controller and is never opened as a window.
    if (row.funcId === GATE) MissionCtrl.instance.challengeIfOpen();
    else if (row.funcId > 0) WindowManager.instance.openByActionId(row.funcId, row.funcParam || null);
  }
}
