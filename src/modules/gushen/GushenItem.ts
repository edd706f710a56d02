/*
 * Draws one task of a god and handles its button. The row from the table gives text, reward and
 * goal, while the progress is looked up in GuShenModel by grade and id whenever it is needed. A
 * tap therefore acts on the newest state, even if the row was drawn earlier.
 */
import type { RowOf } from "../../../content/table";
import { COLOR_GREEN, COLOR_RED } from "../common/colours";
import { WindowManager } from "../core/WindowManager";
import { GuShenModel } from "./GuShenModel";
import { GushenCtrl } from "./GushenCtrl";
import { DONE, READY, WAITS } from "./messages";
import { GushenItemUI } from "./ui/GushenItemUI";

/** What a god asks for: the way there, and then the reward. */
export class GushenItem extends GushenItemUI {
  protected override initialize(): void {
    super.initialize();
    this.describeText.style.fontSize = 24;
    this.describeText.color = "#fff3d6";
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.sureBtn, "click", this, this.tapped);
  }

  private get state(): number {
    // A task unknown to the model counts as under way, so its button leads to the place where it
    // is done.
    return this.task?.[1] ?? WAITS;
  }

  private get task() {
    const { grade = 0, id = 0 } = this.data ?? {};
    return GuShenModel.instance.getNode(grade)?.[3].find(([taskId]) => taskId === id);
  }

  override setData(row: RowOf<"gushen_task"> | null): void {
    super.setData(row);
    if (!row) return;
    const { state } = this;
    // A finished task shows the full count whatever the server reports. With a goal of 5, a task
    // under way at 2 reads (2/5), and one that is ready or paid reads (5/5).
    const done = state === WAITS ? Math.min(this.task?.[2] ?? 0, row.count) : row.count;
    // Only the first reward is shown; the defaults turn an empty list into item 0 with count 0.
    const [[itemId = 0, count = 0] = []] = row.reward;
    this.gushenItem.dataSource = [itemId, count, 0, null];
    this.describeText.innerHTML = row.describe;
    this.scheduleText.text = `(${done}/${row.count})`;
    this.scheduleText.color = state === WAITS ? COLOR_RED : COLOR_GREEN;
    // A paid task would get the second label too, but its button is hidden by the next line.
    this.sureBtn.label = state === READY ? "领取" : "前往";
    this.sureBtn.visible = state !== DONE;
    this.rpImg.visible = state === READY;
    this.receivedImg.visible = state === DONE;
  }

  private tapped(): void {
    if (!this.data) return;
    const { grade, id, funcId } = this.data;
    if (this.state === READY) GushenCtrl.instance.getGuShenTaskReward([grade, id]);
    else WindowManager.instance.openByActionId(funcId);
  }
}
