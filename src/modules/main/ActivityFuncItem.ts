/*
 * Draws the button of an activity that has a scene of its own and keeps its countdown text fresh.
 * Setting funcId picks the icon, setState starts or stops a one-second timer, and each tick writes
 * the text anew from the stored target time. A click looks the activity up by the same id.
 */
import type { Value } from "../../net/codec";
import { goToActivity } from "../activity_all/goToActivity";
import { timeStampToHHMMSS } from "../common/timeFormats";
import { ActionOpenCfg } from "../config/ActionOpenCfg";
import { ActivityAllCfg } from "../config/ActivityAllCfg";
import { WindowManager } from "../core/WindowManager";
import { ActivityIconItemUI } from "./ui/ActivityIconItemUI";

const SECOND = 1000;
const RUNS = 2;
const ENDINGS = new Map([
  [1, "即将开始"],
  [RUNS, "后结束"],
  [4, "后开始"],
]);

/** How far an activity that is held in a scene of its own has come. */
export type SceneState = readonly [sceneType: number, unused: Value, state: number, time: number];

/** The round button of such an activity: it leads there and counts down to its beginning or its end. */
export class ActivityFuncItem extends ActivityIconItemUI {
  private _funcId = 0;
  private _targetTime = 0;
  private ending = "";

  get funcId(): number {
    return this._funcId;
  }

  set funcId(value: number) {
    this._funcId = value;
    this.updateFuncIcon();
  }

  updateFuncIcon(): void {
    const row = ActionOpenCfg.instance.getCfgById(this._funcId);
    if (row) this.icon.skin = `left_top/${row.uiName}`;
    else console.error("功能id错误 ", this._funcId);
  }

  setState([, , state, time]: SceneState): void {
    // Clearing first keeps repeated states from stacking timers, and lets a state without an
    // ending, such as 3, stop the old countdown.
    this.clearTimer(this, this.loopHandler);
    this.dotImg.visible = state === RUNS;
    this.ending = ENDINGS.get(state) ?? "";
    this._targetTime = time;
    this.txtTime.text = "";
    if (!this.ending) return;
    // The timer alone would leave the text blank for its first second.
    this.loopHandler();
    this.timerLoop(SECOND, this, this.loopHandler);
  }

  loopHandler(): void {
    this.txtTime.text = `${timeStampToHHMMSS(this._targetTime)} ${this.ending}`;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this, "click", this, this.openEventHandler);
  }

  protected override removeListeners(): void {
    super.removeListeners();
    this.clearTimer(this, this.loopHandler);
  }

  private openEventHandler(): void {
    const activity = ActivityAllCfg.instance.getCfgById(this._funcId);
    // The activity's row may lead to another function than the button's own id; without a row that
    // id is opened directly.
    if (activity) goToActivity(activity.action, activity.funcId, activity.sceneType);
    else WindowManager.instance.openByActionId(this._funcId);
  }
}
