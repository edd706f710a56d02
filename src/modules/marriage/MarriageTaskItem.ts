/*
 * Draws one daily task from two sources: the config row gives name, need and award,
 * MarriageModel's record gives state and progress. The list hands over only the task's id, and
 * both buttons go by whatever id the cell holds when clicked.
 */
import { formatItemData } from "../common/items";
import { MarriageTaskCfg } from "../config/marriageTables";
import { WindowManager } from "../core/WindowManager";
import { MarriageCtrl } from "./MarriageCtrl";
import { MarriageModel } from "./MarriageModel";
import { TaskState } from "./messages";
import { MarriageTaskItemUI } from "./ui/MarriageTaskItemUI";

const [NAME, REACHED, OPEN] = ["#fbe6b4", "#2be45e", "#ef432c"];

/** What a couple has to do today, by the id of the task. */
export class MarriageTaskItem extends MarriageTaskItemUI {
  protected override initialize(): void {
    super.initialize();
    Object.assign(this.desHTML.style, { fontSize: 24, align: "left" });
    this.okBtn.on("click", this, () => MarriageCtrl.instance.ReqMarriageTaskAward(this.data ?? 0));
    this.jumpBtn.on("click", this, () => WindowManager.instance.openByActionId(this.row?.jump ?? 0));
  }

  private get row() {
    return MarriageTaskCfg.instance.getCfgById(this.data ?? 0);
  }

  override setData(taskId: number | null): void {
    super.setData(taskId);
    const { row } = this;
    if (!row) return;
    // A task without a record counts as running, with 0 done.
    const [, state = TaskState.running, progress = 0] = MarriageModel.instance.Task_get(row.taskID) ?? [];
    const [need = 1] = row.condition;
    // With 2 done of 3 the count reads (2/3) in red; from 3 of 3 on it is green.
    const count = `<span style="color:${progress >= need ? REACHED : OPEN}">(${progress}/${need})</span>`;
    this.desHTML.innerHTML = `<span style="color:${NAME}">${row.name}</span> ${count}`;
    this.rewardPane.array = formatItemData(row.award);
    this.okBtn.visible = state === TaskState.claimable;
    this.jumpBtn.visible = state === TaskState.running && row.jump !== 0;
    this.stateImg.visible = state === TaskState.claimed;
  }
}
