/*
 * Draws one task of the day and handles its button. The text, target and points come from the
 * config row, the state and progress from the task record. Depending on the state, a tap claims
 * the reward through ExerciseCrtl or jumps to where the task is done.
 */
import { creatEff } from "../common/creatEff";
import { ExerciseCfg } from "../config/ExerciseCfg";
import { WindowManager } from "../core/WindowManager";
import { ItemRenderNoticeManager } from "../widgets/ItemRenderNoticeManager";
import { showClaim } from "./claimButton";
import { ExerciseCrtl } from "./ExerciseCrtl";
import { State, type TaskRecord } from "./messages";
import { ExerciseItemUI } from "./ui/ExerciseItemUI";

const LAST_LIGHT = 15;
const [SHORT, ENOUGH] = ["#ff3e3e", "#00ad35"];

/** Something to do today for cultivation. */
export class ExerciseItem extends ExerciseItemUI {
  private readonly light = creatEff(null, "btnLight", LAST_LIGHT);

  protected override initialize(): void {
    super.initialize();
    this.light.pos(-5, -9).scale(0.7, 0.88);
    this.light.mouseEnabled = false;
    this.btn.addChild(this.light);
    this.btn.on("click", this, this.tapped);
  }

  override setData(task: TaskRecord | null): void {
    super.setData(task);
    const row = task && ExerciseCfg.instance.getTaskCfgById(task[0]);
    // With no task or no config row the cell keeps what it showed before.
    if (!row) return;
    const [, state, progress] = task;
    this.descTxt.text = row.text;
    this.progressTxt.text = `${progress}/${row.need}`;
    // With a need of 5, a progress of 4 is red and 5 is green.
    this.progressTxt.color = progress < row.need ? SHORT : ENOUGH;
    this.pointsTxt.text = `道行+${row.points}`;
    showClaim(this.btn, state === State.done ? "claim" : state === State.claimed ? "claimed" : "go");
    this.light.visible = state === State.done;
    if (this.light.visible) this.light.play();
    else this.light.stop();
  }

  private tapped(): void {
    // A cell without data yields id 0 and no state, so neither branch below runs.
    const [id = 0, state] = this.data ?? [];
    const [jump = 0] = ExerciseCfg.instance.getTaskCfgById(id)?.jump ?? [];
    if (state === State.done) {
      // Set before the request goes out, because the reply names no row and a refusal resets this
      // index.
      ItemRenderNoticeManager.instance.index = this.index;
      ExerciseCrtl.instance.getLiLianTaskAward(id);
    } else if (state === State.underWay && jump > 0) WindowManager.instance.openByActionId(jump);
  }
}
