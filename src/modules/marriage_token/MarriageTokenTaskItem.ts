/*
 * Draws one task with its award, progress and a button that either claims or leads to where the
 * task is done. Drawing and tapping both take the state from PassTokenModel, so a tap acts on the
 * present state and not on the one last drawn. Claims go through the face of the row's own pass,
 * which keeps the item usable for more than one pass.
 */
import type { RowOf } from "../../../content/table";
import { pownerNumToString } from "../common/numbers";
import { WindowManager } from "../core/WindowManager";
import { faceOf } from "../pass_token/faces";
import { AwardState } from "../pass_token/messages";
import { PassTokenCtrl } from "../pass_token/PassTokenCtrl";
import { PassTokenModel } from "../pass_token/PassTokenModel";
import { MarriageTokenTaskItemUI } from "./ui/MarriageTokenTaskItemUI";

type Task = RowOf<"pass_task">;

/**
 * The value of cycle that marks a task as weekly.
 */
const WEEKLY = 2;
const DONE = "#2be45e";
const OPEN = "#ef432c";
const [GO, CLAIM] = ["common/btn_common_lv.png", "common/btn_common_huang.png"];
const [FINISHED, UNFINISHED] = ["common/img_common_yiwancheng.png", "common/img_common_weidacheng.png"];

/** A task of a month pass. Those of the week are for couples who have activated theirs. */
export class MarriageTokenTaskItem extends MarriageTokenTaskItemUI {
  protected override initialize(): void {
    super.initialize();
    Object.assign(this.htmlTitle.style, { fontSize: 26, color: "#ffe9b8", bold: true });
    Object.assign(this.htmlDesc.style, { fontSize: 20, color: "#b8bfc9" });
    Object.assign(this.htmlProgress.style, { fontSize: 22, color: "#ffffff" });
    this.btn_go.on("click", this, this.go);
  }

  /**
   * The order of the lines matters: the picture depends on whether the button shows, and the red
   * dot on whether the mask does. A claimed task shows the finished picture; an open one with jump
   * 0 has nowhere to lead and shows the unfinished picture; the others keep the button.
   */
  override setData(row: Task | null): void {
    super.setData(row);
    if (!row) return;
    const [state, done] = PassTokenModel.instance.standingOf(row);
    // A task without a parameter needs to be done once.
    const [need = 1] = row.param;
    const [award] = row.award;
    this.reward.dataSource = award ? [...award, 0, null] : null;
    this.htmlDesc.innerHTML = row.taskDesc;
    // Progress is capped at the need, so 7 out of 5 reads 5/5.
    this.showTitle(row, Math.min(need, done), need);
    const leadsNowhere = state === AwardState.notYet && row.jump === 0;
    this.btn_go.visible = state !== AwardState.claimed && !leadsNowhere;
    this.btn_go.label = state === AwardState.claimable ? "领取" : "前往";
    this.btn_go.skin = state === AwardState.claimable ? CLAIM : GO;
    this.imgComplete.visible = !this.btn_go.visible;
    this.imgComplete.skin = leadsNowhere ? UNFINISHED : FINISHED;
    this.maskBox.visible = this.isLocked(row);
    this.rpImg.visible = state === AwardState.claimable && !this.maskBox.visible;
  }

  /**
   * Without level data a weekly task counts as locked, just as without activation.
   */
  protected isLocked({ passId, cycle }: Task): boolean {
    return cycle === WEEKLY && !PassTokenModel.instance.levelDataOf(passId)?.[3];
  }

  protected showTitle({ taskTitle }: Task, progress: number, need: number): void {
    const colour = progress >= need ? DONE : OPEN;
    this.htmlTitle.innerHTML = taskTitle;
    this.htmlProgress.innerHTML = `<span style="color:${colour}">${pownerNumToString(progress)}/${pownerNumToString(need)}</span>`;
  }

  protected claim({ passId, taskId }: Task): void {
    faceOf(passId).allow(() => PassTokenCtrl.instance.ReqMonthPassTaskAward(passId, taskId));
  }

  /**
   * A claimable task is claimed and the dialogs stay open; otherwise they are closed and the jump
   * is followed.
   */
  private go(): void {
    const row = this.data;
    if (!row) return;
    if (PassTokenModel.instance.standingOf(row)[0] === AwardState.claimable) {
      this.claim(row);
      return;
    }
    // What it leads to would open behind the dialog.
    WindowManager.instance.closeAllDialog();
    WindowManager.instance.openByActionId(row.jump);
  }
}
