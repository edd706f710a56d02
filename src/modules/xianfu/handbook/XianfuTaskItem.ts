/*
 * Shows one task with its first award, its progress and a button that either claims the award or
 * leads to where the task is done. The task's row comes from the table, while progress and state
 * come from the model's record of it, laid out as id, progress, state.
 */
import type { RowOf } from "../../../../content/table";
import { getIconById } from "../../common/items";
import { bigNumToString } from "../../common/numbers";
import { WindowManager } from "../../core/WindowManager";
import { ProgressBarCtrl } from "../../widgets/ProgressBarCtrl";
import { DONE, PAID, TO_DO } from "../messages";
import { XianfuCtrl } from "../XianfuCtrl";
import { XianfuModel } from "../XianfuModel";
import { XianfuTaskItemUI } from "./ui/XianfuTaskItemUI";

const BAR = 300;
/** What is done on the estate's own ground has no window. */
const ON_THE_GROUND = 0;

/** Something to do on the estate today. */
export class XianfuTaskItem extends XianfuTaskItemUI {
  private bar!: ProgressBarCtrl;

  protected override initialize(): void {
    super.initialize();
    this.bar = ProgressBarCtrl.createProgressBar(this.taskPro, BAR, this.rotioTxt);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.getBtn, "click", this, this.tapped);
  }

  /**
   * Read afresh on each use, so a tap goes by the model's present state and not by what was last
   * drawn. A task without a record counts as still to do.
   */
  private get state(): number {
    return XianfuModel.instance.getTask(this.data?.id ?? 0)?.[2] ?? TO_DO;
  }

  override setData(task: RowOf<"xianfu_task"> | null): void {
    super.setData(task);
    if (!task) return;
    const { state } = this;
    // An empty award list falls back to item 0 and count 0 instead of failing.
    const [[itemId = 0, count = 0] = []] = task.award;
    this.iconImg.skin = getIconById(itemId);
    this.awardTxt.text = bigNumToString(count);
    this.nameTxt.text = task.name;
    this.pointsTxt.text = `活跃度 +${task.points}`;
    this.bar.setProgress(XianfuModel.instance.getTask(task.id)?.[1] ?? 0, task.count);
    // A paid task would get the second label as well, but its button is hidden by the next line.
    this.getBtn.label = state === DONE ? "领取" : "前往";
    this.getBtn.visible = state !== PAID;
    this.reddot.visible = state === DONE;
    this.receivedImg.visible = this.maskbg.visible = state === PAID;
  }

  private tapped(): void {
    if (!this.data) return;
    const { id, funcId } = this.data;
    // Claiming comes first: a finished task with funcId 116 asks for its award and opens no
    // window. Unfinished, it would open 116, and with funcId 0 enter the estate.
    if (this.state === DONE) XianfuCtrl.instance.getXianFuTaskAward([id]);
    else if (funcId === ON_THE_GROUND) XianfuCtrl.instance.enterScene();
    else WindowManager.instance.openByActionId(funcId);
  }
}
