/*
 * Draws one daily task with its progress bar and the button that fits its state, and answers taps.
 * The value pairs the config row with the player's record, which holds id, state and progress.
 * Both buttons lead to one handler, which decides by the state whether to claim the award or jump
 * to the place of the task.
 */
import { creatEff } from "../common/creatEff";
import { ExerciseCfg } from "../config/ExerciseCfg";
import { WindowManager } from "../core/WindowManager";
import { ExerciseCrtl } from "../exercise/ExerciseCrtl";
import { State } from "../exercise/messages";
import { ItemRenderNoticeManager } from "../widgets/ItemRenderNoticeManager";
import { ProgressBarCtrl } from "../widgets/ProgressBarCtrl";
import { type DailyTask, DailyTaskItemUI } from "./ui/DailyTaskItemUI";

const LAST_LIGHT = 15;
const BAR_WIDTH = 300;

/** A task of the day with the cultivation that it brings. */
export class DailyTaskItem extends DailyTaskItemUI {
  private readonly light = creatEff(null, "btnLight", LAST_LIGHT);
  /**
   * Set in initialize, so setData must not run before it. initialize in turn uses the light, a
   * field that exists only after the base constructor has returned.
   */
  private bar!: ProgressBarCtrl;

  protected override initialize(): void {
    super.initialize();
    this.bar = ProgressBarCtrl.createProgressBar(this.progressImg, BAR_WIDTH, this.showProgress);
    this.light.pos(-4, -9).scale(0.83, 0.9);
    // The light lies over the button and would otherwise take its taps.
    this.light.mouseEnabled = false;
    this.getBtn.addChild(this.light);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.getBtn, "click", this, this.tapped);
    this.addAutoListener(this.goBtn, "click", this, this.tapped);
  }

  override setData(value: DailyTask | null): void {
    super.setData(value);
    if (!value) return;
    const [row, [, state, progress]] = value;
    const isDone = state === State.done;
    this.taskName.text = row.text;
    this.achieveValue.text = `${row.points}`;
    this.bar.setProgress(progress, row.need);
    // Exactly one of the three shows: goBtn while under way, getBtn when done, gotBtn in any other
    // state.
    this.goBtn.visible = state === State.underWay;
    this.getBtn.visible = this.redpoint.visible = isDone;
    this.gotBtn.visible = !isDone && state !== State.underWay;
    // Rows are given new data, so the light of an earlier, finished task has to be stopped
    // explicitly.
    if (isDone) this.light.play();
    else this.light.stop();
  }

  private tapped(): void {
    const [, [id, state] = [0, 0]] = this.data ?? [];
    // A task without a config row or a jump gets 0, and a tap on it while under way opens nothing.
    const [jump = 0] = ExerciseCfg.instance.getTaskCfgById(id)?.jump ?? [];
    if (state === State.done) {
      // Noted before the request goes out, so the row's place is already known when the answer
      // arrives.
      ItemRenderNoticeManager.instance.index = this.index;
      ExerciseCrtl.instance.getLiLianTaskAward(id);
    } else if (state === State.underWay && jump > 0) WindowManager.instance.openByActionId(jump);
  }
}
