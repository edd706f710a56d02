/*
 * Shows one adventure or anecdote with its rewards, progress and countdown, and a single button
 * whose label and deed depend on how it stands. The opening parameter says which of the two kinds
 * it is and is kept; the note is built anew from the model at each use. Update events redraw
 * everything, while a timer redraws just the countdown and the button. A click goes to one of two
 * paths, which claim, start, fight or lead to another window.
 */
import { GlobalData } from "../../base/GlobalData";
import { alert } from "../common/alerts";
import { formatItemData, getIconById } from "../common/items";
import { timeStampToHHMMSS } from "../common/timeFormats";
import { DataCfg } from "../config/DataCfg";
import { WindowManager } from "../core/WindowManager";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { ProgressBarCtrl } from "../widgets/ProgressBarCtrl";
import { type AdventureEvent, OPEN } from "./messages";
import { type Note, type NoteParam, noteOfAnecdote, noteOfEvent } from "./notes";
import { VaultLogsInfoAlertUI } from "./ui/VaultLogsInfoAlertUI";
import { TIMED, VaultLogsModel } from "./VaultLogsModel";
import { VaultlogsCtrl } from "./VaultlogsCtrl";

const NOTES = 1281;
const SECOND = 1000;
const COPY = 205;
const [FIGHTS, WAIT] = [[2, 3, 4], 5];
const SLOT = 109;
const WIDTH = 660;
const CLAIM = "领取奖励";

/** An adventure or an anecdote, with what can be done about it. */
export class VaultLogsInfoAlert extends VaultLogsInfoAlertUI {
  /**
   * A pair whose second part tells the kind: with "qiwen" the first part is the event itself,
   * otherwise the id of a task.
   */
  private param: NoteParam | null = null;
  private progress: ProgressBarCtrl | null = null;
  /** When the wait is over; 0 for none. */
  private _targetTime = 0;

  protected override initialize(): void {
    super.initialize();
    this.progress = ProgressBarCtrl.createProgressBar(this.prg_bar, this.prg_bar.width, this.lb_jinduprg);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.btn, "click", this, this.act);
    this.addAutoListener(GlobalData.dispatcher, "VAULTLOGS_EVENT_UPDATE", this, this.updateElements);
    this.timerLoop(SECOND, this, this.countDown);
  }

  protected override removeListeners(): void {
    super.removeListeners();
    this.clearTimer(this, this.countDown);
  }

  protected override setOpenParam(param: NoteParam | null): void {
    // Must be set before the redraw, because the note is looked up through it.
    this.param = param;
    this.updateElements();
  }

  /** As it stands now: the server may have said more since the dialog opened. */
  private get note(): Note | null {
    if (!this.param) return null;
    const model = VaultLogsModel.instance;
    if (this.param[1] === "qiwen") {
      const [event] = this.param;
      // The event is matched by its key. If the list no longer holds it, the one the dialog was
      // opened with is shown.
      return noteOfEvent(model.eventList.find(([key]) => key === event[0]) ?? event);
    }
    const [taskId] = this.param;
    // A task the model has no entry for is shown as open, without progress or time.
    return noteOfAnecdote(model.getYishiDataById(taskId) ?? [taskId, 0, OPEN, 0]);
  }

  private updateElements(): void {
    const { note } = this;
    if (!note) return;
    this._targetTime = note.time;
    this.titleTxt.text = note.name;
    this.img_content.skin = `resources/ui/lanyuan/${note.picture}.png`;
    this.txt_miaoshu.text = note.desc;
    // With a need of 0 there is nothing to measure, so the bar is hidden and setProgress isn't
    // called.
    this.prg_bg.visible = this.prg_bar.visible = this.lb_jinduprg.visible = note.need > 0;
    if (note.need > 0) this.progress?.setProgress(note.done, note.need);
    const rewards = formatItemData(note.rewards);
    this.list_reward.width = rewards.length * SLOT;
    // Centres the row without the spare 10 of the last slot. Three rewards take 327, so x is (660
    // - 327 + 10) / 2 = 171.5.
    this.list_reward.x = (WIDTH - rewards.length * SLOT + SLOT - 99) / 2;
    this.list_reward.array = rewards;
    this.imgGot.visible = note.isClaimed;
    this.btn.visible = !note.isClaimed;
    this.countDown();
  }

  /**
   * Runs each second and at the end of each redraw. It relies on _targetTime, which updateElements
   * sets beforehand.
   */
  private countDown(): void {
    const { note } = this;
    if (!note) return;
    const runs = this._targetTime > GlobalData.serverTime;
    this.cdTxt.text = runs ? `剩余 ${timeStampToHHMMSS(this._targetTime)}` : "";
    this.btn.y = runs ? 720 : 704;
    // At the very moment of the target, runs turns false and this turns true, so the claim label
    // appears without waiting for a message.
    const isOver = this._targetTime > 0 && !runs;
    this.btn.label = note.isReady || isOver ? CLAIM : this.labelOf(runs);
    // Nothing speeds an adventure up.
    this.btn.disabled = runs && this.param?.[1] === "qiwen";
  }

  private labelOf(runs: boolean): string {
    if (this.param?.[1] === "qiwen") {
      // For an adventure the type picks the word: FIGHTS gives a challenge, WAIT a start, the rest
      // a way to go.
      const [, type] = this.param[0];
      return runs ? "进行中" : FIGHTS.includes(type) ? "挑战" : type === WAIT ? "开始" : "前往";
    }
    const isTimed = DataCfg.getCfgById("adventure_strange_task", this.param?.[0] ?? 0)?.kind === TIMED;
    return runs ? "立即完成" : isTimed ? "开始" : "前往";
  }

  private act(): void {
    if (this.param?.[1] === "qiwen") this.actOnEvent(this.param[0]);
    else if (this.param) this.actOnAnecdote(this.param[0]);
  }

  private actOnEvent(opened: AdventureEvent): void {
    // Looks the event up again, since its time and ready flag may have changed while the dialog
    // was open.
    const event = VaultLogsModel.instance.eventList.find(([key]) => key === opened[0]) ?? opened;
    const [key, type, , time, ready, , , taskId] = event;
    const ctrl = VaultlogsCtrl.instance;
    const isOver = time > 0 && time <= GlobalData.serverTime;
    // A reward comes before everything else. Then waits, fights and events without a task go to
    // challenge; the rest open the window of their task or, without a funcId, close the notes.
    if (ready === 1 || isOver) ctrl.getAdventureAward(key);
    else if (type === WAIT || FIGHTS.includes(type) || taskId === 0) void ctrl.challenge(event);
    else {
      const funcId = DataCfg.getCfgById("adventure_task", taskId)?.funcId ?? 0;
      if (funcId > 0) WindowManager.instance.openByActionId(funcId);
      else WindowManager.instance.close(NOTES);
    }
    this.close();
  }

  private actOnAnecdote(taskId: number): void {
    const row = DataCfg.getCfgById("adventure_strange_task", taskId);
    const { note } = this;
    if (!row || !note || note.isClaimed) return;
    const ctrl = VaultlogsCtrl.instance;
    if (note.isReady) {
      ctrl.getAdventureStrangeTaskAward([taskId]);
      this.close();
      return;
    }
    // Tells the notes to show the anecdotes when they are next opened without a parameter. A claim
    // returns before this and leaves the flag alone.
    VaultLogsModel.instance.yishiWay = true;
    // A timed task is handled without closing the dialog, so its countdown can go on here: a
    // target of 0 starts it, one still ahead offers to finish it for the price in its first cost
    // entry.
    if (row.kind === TIMED) {
      if (this._targetTime === 0) ctrl.reqStraightStartTaskTimer(taskId);
      else if (this._targetTime > GlobalData.serverTime) this.askToFinish(taskId, row.cost[0]);
      return;
    }
    this.close();
    // The scene gets the first value of the last condition: [[3, 1], [7, 1]] gives 7, an empty
    // list gives 1.
    if (row.kind === COPY) void DungeonCtrl.instance.reqEnterScene(row.target, row.conditions.at(-1)?.[0] ?? 1);
    else WindowManager.instance.openByActionId(row.target);
  }

  private askToFinish(taskId: number, [itemId, count]: readonly [number, number] = [0, 0]): void {
    const icon = `<img src="${getIconById(itemId)}" style="width: 40px; height: 40px;"/>`;
    alert("提示", `是否花费${count}${icon}立即完成?`, [
      () => VaultlogsCtrl.instance.reqStraightFinishTaskState(taskId),
    ]);
  }
}
