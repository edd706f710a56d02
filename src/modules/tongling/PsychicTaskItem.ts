/*
 * Draws one task with its text, progress, reward and button, and claims it on a click. setInfo
 * joins the task's configured row with its state in PsychicModel and remembers the module and id
 * for the claim. It has to be called again after each change, as the item listens to no game
 * events itself.
 */
import { BornItemUI } from "../born/ui/BornItemUI";
import { creatEff } from "../common/creatEff";
import { bigNumToString } from "../common/numbers";
import { PsychicTaskCfg } from "../config/psychicTables";
import { PsychicCtrl } from "./PsychicCtrl";
import { PsychicModel, TaskState } from "./PsychicModel";

const DAYS = 206;
const LAST_LIGHT = 15;
/** Where the text stands with the progress below it, and alone. */
const [TOP, MIDDLE] = [14, 30];
const BUTTONS = ["未完成", "完成", "已领取"];
/** Its tasks can be claimed; other pages only show them. */
const COMPANION = 0;

/** One of the tasks that bring the spirit companion. */
export class PsychicTaskItem extends BornItemUI {
  private readonly light = creatEff(null, "btnLight", LAST_LIGHT);
  private taskId = 0;
  private module = COMPANION;

  protected override initialize(): void {
    super.initialize();
    this.lineImg.visible = false;
    this.light.scale(0.78, 0.8).pos(-2, -8);
    // The light lies on top of the button and must not catch the clicks meant for it.
    this.light.mouseEnabled = false;
    this.btn.addChild(this.light);
    this.btn.on("click", this, this.claim);
  }

  setInfo(module: number, taskId: number): void {
    this.module = module;
    this.taskId = taskId;
    const row = PsychicTaskCfg.instance.getById(taskId);
    if (!row) return;
    // A task that the model doesn't know counts as running with no progress.
    const [, progress, state] = PsychicModel.instance.getTaskInfoById(taskId) ?? [taskId, 0, TaskState.running];
    const [needed = 0] = row.condition;
    const [reward] = row.award;
    const isClaimed = state === TaskState.claimed;
    // With 3 days needed and 1 reached the text announces 2 more days; from 3 on it says that the
    // task can be claimed.
    const wait = progress >= needed ? "可领取" : `${needed - progress}天后开启`;
    this.desTxt.text = row.type === DAYS && !isClaimed ? wait : row.describe;
    this.desTxt.y = isClaimed ? MIDDLE : TOP;
    this.barTxt.text = `(${bigNumToString(progress)}/${bigNumToString(needed)})`;
    this.barTxt.color = state === TaskState.running ? "#ff5e5e" : "#85f7a5";
    if (reward) this.item.data = [reward[0], reward[1], 0, null];
    this.btn.visible = this.barTxt.visible = !isClaimed;
    this.img.visible = isClaimed;
    // The state serves as the index, so the order of BUTTONS must follow the numbers of TaskState.
    this.btn.label = BUTTONS[state] ?? "";
    this.btn.gray = state !== TaskState.claimable;
    this.light.visible = state === TaskState.claimable;
    if (this.light.visible) this.light.play();
    else this.light.stop();
  }

  private claim(): void {
    const state = PsychicModel.instance.getTaskInfoById(this.taskId)?.[2];
    // Turning the button gray doesn't hold back a click by itself; this check does. The state is
    // read afresh, since it may have changed after the last setInfo.
    if (this.module === COMPANION && state === TaskState.claimable) {
      PsychicCtrl.instance.c2sPsychicTaskAward(this.taskId);
    }
  }
}
