/*
 * Shows the day's tasks as a sorted list and, above it, an activity bar with four chests. Tasks
 * and activity are redrawn separately, each on its own event, and both once on opening. A chest
 * that is reached and not yet taken is claimed by a tap; otherwise the tap shows what it holds.
 */
import type { RowOf } from "../../../../content/table";
import { GlobalData } from "../../../base/GlobalData";
import { openAlert } from "../../commonAlert/openAlert";
import { DataCfg } from "../../config/DataCfg";
import type { ItemRecord } from "../../player/messages";
import { CustomList } from "../../widgets/CustomList";
import { DONE, PAID, TO_DO } from "../messages";
import { XianfuCtrl } from "../XianfuCtrl";
import { XianfuModel } from "../XianfuModel";
import { XianfuTaskViewUI } from "./ui/XianfuTaskViewUI";
import { XianfuTaskItem } from "./XianfuTaskItem";

type Task = RowOf<"xianfu_task">;

const PREVIEW = 551;
const BAR = 564;
const GRADES = [0, 1, 2, 3] as const;
const [REACHED, AHEAD] = ["#2be45c", "#b8bfc9"];

/** What there is to do on the estate today, and what being busy brings. */
export class XianfuTaskPanel extends XianfuTaskViewUI {
  private readonly list = CustomList.create("v", 0, 0, 664, 788, XianfuTaskItem, 6) as CustomList<Task>;

  private get model(): XianfuModel {
    return XianfuModel.instance;
  }

  protected override initialize(): void {
    super.initialize();
    this.centerX = this.centerY = 0;
    this.listBox.addChild(this.list);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "XIANFU_TASK_UPDATE", this, this.updateTasks);
    this.addAutoListener(dispatcher, "XIANFU_SHENGJI_UPDATE", this, this.updateActivity);
    // The trailing list hands the chest's number to openChest, so one handler serves the four.
    for (const i of GRADES) this.addAutoListener(this[`chestImg_${i}`], "click", this, this.openChest, [i]);
  }

  override onOpened(): void {
    super.onOpened();
    // How far a task has come is told to whoever asks.
    XianfuCtrl.instance.getXianfuTaskList();
    // Draws what the model holds already, without waiting for the answer; that one arrives as
    // XIANFU_TASK_UPDATE and draws the list again.
    this.updateTasks();
    this.updateActivity();
  }

  /** Rewards first, then what is left to do, at last what has been paid. */
  private updateTasks(): void {
    // The place in this list is the rank: 0 for a reward waiting, 1 for something to do, 2 for
    // paid. Tasks without a record rank as 1.
    const rank = ({ id }: Task): number => [DONE, TO_DO, PAID].indexOf(this.model.getTask(id)?.[2] ?? TO_DO);
    // Sorting works in place, so it is done on a copy to leave the table's own order alone. Equal
    // ranks go by id.
    this.list.datas = [...DataCfg.rows("xianfu_task")].sort((a, b) => rank(a) - rank(b) || a.id - b.id);
  }

  private updateActivity(): void {
    const { taskSchedule, taskActivesValue, activeGrade } = this.model;
    this.activityTxt.text = `${taskSchedule}`;
    this.activityBar.width = this.shareOf(taskSchedule, taskActivesValue) * BAR;
    for (const i of GRADES) {
      const need = taskActivesValue[i] ?? 0;
      const [isReached, isTaken] = [taskSchedule >= need, activeGrade.includes(i)];
      this[`needTxt_${i}`].text = `${need}活跃`;
      this[`needTxt_${i}`].color = isReached ? REACHED : AHEAD;
      this[`takenImg_${i}`].visible = isTaken;
      this[`chestImg_${i}`].gray = isTaken;
      // The dot follows the same condition as isReady in openChest; change them together, or a dot
      // could shine on a chest that merely shows its preview.
      this[`chestRed_${i}`].visible = isReached && !isTaken;
    }
  }

  /** The chests stand at even distances, whatever they ask for. */
  private shareOf(activity: number, needs: readonly number[]): number {
    // Counting works as an index just because the needs ascend. With needs of 20, 40, 60 and 100
    // and an activity of 50, two are reached and half the way from 40 to 60 is done: (2 + 0.5) / 4
    // = 0.625, or 352.5 of the bar's 564.
    const reached = needs.filter((need) => activity >= need).length;
    // Before the first chest the way starts at 0; past the last there is no next need, so nothing
    // is added and the share is 1.
    const [from, to] = [needs[reached - 1] ?? 0, needs[reached]];
    const onTheWay = to === undefined ? 0 : (activity - from) / (to - from);
    return Math.min(1, (reached + onTheWay) / needs.length);
  }

  private openChest(grade: number): void {
    const { taskSchedule, taskActivesValue, taskActivesAward, activeGrade } = this.model;
    const isReady = taskSchedule >= (taskActivesValue[grade] ?? 0) && !activeGrade.includes(grade);
    if (isReady) {
      XianfuCtrl.instance.getXianFuActivaAward([grade]);
      return;
    }
    const award = taskActivesAward[grade] ?? [];
    // Awards are a flat list of id and count in turn: [5, 2, 9, 1] becomes two records, 2 of item
    // 5 and 1 of item 9. Odd places yield nothing of their own, and an id without a count gets 0.
    const items = award.flatMap((id, i): ItemRecord[] => (i % 2 === 0 ? [[id, award[i + 1] ?? 0, 0, null]] : []));
    openAlert(PREVIEW, [items, "活跃奖励"]);
  }
}
