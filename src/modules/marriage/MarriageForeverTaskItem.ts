/*
 * Draws one lifetime step as a row: two progress bars, a reward and, by the step's state, a claim
 * button, a way to go there or a finished mark. The list hands each cell a config row paired with
 * the server's record through setData, and the buttons read that data when clicked.
 */
import { WindowManager } from "../core/WindowManager";
import { ProgressBarCtrl } from "../widgets/ProgressBarCtrl";
import { MarriageCtrl } from "./MarriageCtrl";
import type { LifetimeStep } from "./MarriageModel";
import { TaskState } from "./messages";
import { MarriageForeverTaskItemUI } from "./ui/MarriageForeverTaskItemUI";

/** What both of a couple have to do once in their lives. */
export class MarriageForeverTaskItem extends MarriageForeverTaskItemUI {
  private own!: ProgressBarCtrl;
  private partner!: ProgressBarCtrl;

  protected override initialize(): void {
    super.initialize();
    this.own = ProgressBarCtrl.createProgressBar(this.myBar, this.myBar.width, this.myTxt);
    this.partner = ProgressBarCtrl.createProgressBar(this.partnerBar, this.partnerBar.width, this.partnerTxt);
    Object.assign(this.titleHTML.style, { fontSize: 24, color: "#fbe6b4", bold: true });
    this.okBtn.on("click", this, () => MarriageCtrl.instance.claimLifetimeTask(this.data?.[0].taskID ?? 0));
    this.jumpBtn.on("click", this, () => WindowManager.instance.openByActionId(this.data?.[0].jump ?? 0));
  }

  override setData(step: LifetimeStep | null): void {
    super.setData(step);
    if (!step) return;
    const [row, task] = step;
    // Without a record the step counts as running, with 0 done on both sides.
    const [, state = TaskState.running, own = 0, partner = 0] = task ?? [];
    const [need = 1] = row.condition;
    const [award] = row.award;
    this.reward.dataSource = award ? [...award, 0, null] : null;
    this.titleHTML.innerHTML = row.name;
    this.own.setProgress(own, need);
    this.partner.setProgress(partner, need);
    this.okBtn.visible = this.rpImg.visible = state === TaskState.claimable;
    // A step whose jump is 0 leads nowhere, so while it runs it shows no button at all.
    this.jumpBtn.visible = state === TaskState.running && row.jump !== 0;
    this.stateImg.visible = state === TaskState.claimed;
  }
}
