/*
 * Runs a view with three pages: modes that are open, tasks, and modes that are announced.
 * Dispatcher events feed two separate refreshes: show rebuilds both mode lists with their tab and
 * red dot, while showTasks rebuilds the task list alone. The button group holds the selected
 * index, and turn reveals the list at the same index. A rise in cultivation level takes its own
 * path and opens a dialog with the gains.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { DataCfg } from "../config/DataCfg";
import { ExerciseCfg } from "../config/ExerciseCfg";
import { WindowManager } from "../core/WindowManager";
import { ExerciseModel, Value } from "../exercise/ExerciseModel";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { isOffered } from "../main/entries";
import { CLAIMABLE } from "../preview/actionPreviewModel";
import { BtnGroup } from "../widgets/BtnGroup";
import { ItemRenderNoticeManager } from "../widgets/ItemRenderNoticeManager";
import { DailyTaskItem } from "./DailyTaskItem";
import { DailyTaskModel } from "./DailyTaskModel";
import { previewOf } from "./DailyTaskPreviewItem";
import type { Gains } from "./DailyTaskViewAlert";
import { DailyTaskViewUI } from "./ui/DailyTaskViewUI";

const CULTIVATION = 901305;
/**
 * Id under which the feature registers the dialog with the gains, so the two numbers have to stay
 * equal.
 */
const STRONGER = 901127;
const GAP = 8;

type Mode = RowOf<"daily_mode">;

/** What can be done today: modes of play, and the tasks that they fulfil. */
export class DailyTaskPanel extends DailyTaskViewUI {
  private readonly pages = new BtnGroup();

  protected override initialize(): void {
    super.initialize();
    this.pages.setBtns(this.modesBtn, this.tasksBtn, this.comingBtn);
    this.taskList.itemRender = DailyTaskItem;
    this.taskList.spaceY = GAP;
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    for (const event of [
      "DUNGEON_TIMES_UPDATE",
      "FUNC_OPEN_UPDATE",
      "SWEEPING_UPDATE",
      "ACTION_PREVIEW_UPDATE",
    ] as const) {
      this.addAutoListener(dispatcher, event, this, this.show);
    }
    // These two events concern the tasks alone, so the mode lists are neither filtered nor sorted
    // again.
    for (const event of ["LILIAN_UPDATA", "LILIAN_UPDATA_TASK_LIST"] as const) {
      this.addAutoListener(dispatcher, event, this, this.showTasks);
    }
    this.addAutoListener(dispatcher, "LILIAN_UPGRADE", this, this.celebrate);
    this.addAutoListener(this.pages, "change", this, this.turn);
    this.addAutoRegisteRedPoint(this.tasksRp, ["exerciseRP"]);
  }

  override onOpened(): void {
    super.onOpened();
    this.pages.selectedIndex = 0;
    this.show();
    this.showTasks();
  }

  protected override onCloseed(): void {
    ItemRenderNoticeManager.instance.stop();
    super.onCloseed();
  }

  protected override onDestroy(): void {
    this.pages.destroy();
    super.onDestroy();
  }

  private turn(): void {
    // The order here must match the order of the buttons given to setBtns: index 1 shows taskList
    // and hides the other two.
    for (const [i, list] of [this.list, this.taskList, this.comingList].entries()) {
      list.visible = i === this.pages.selectedIndex;
    }
  }

  /** What is open, first what has tries left; and what is still to come. */
  private show(): void {
    const isOpen = (funcId: number): boolean => FuncOpenModel.instance.getFuncIsOpen(funcId);
    // A mode without a known value counts as having no tries left.
    const isLeft = ({ funcId, param }: Mode): boolean =>
      (DailyTaskModel.instance.getFunctionValue(funcId, param)?.[0] ?? 0) > 0;
    const modes = DataCfg.rows("daily_mode").filter(({ funcId }) => isOffered(funcId));
    // The comparator subtracts flags: if a has none left and b has some, it yields 1 - 0 = 1 and b
    // moves ahead. Modes with equal flags keep their table order, as the sort is stable.
    this.list.array = modes
      .filter(({ funcId }) => isOpen(funcId))
      .sort((a, b) => Number(isLeft(b)) - Number(isLeft(a)));
    // What can be claimed comes first, what has been claimed last.
    const coming = modes.filter((mode) => previewOf(mode) !== null);
    // Sorting goes by the numeric value of the state, highest first, so the order of the tiles
    // hangs on the numbers behind the state constants. Nulls were filtered out above, and the
    // fallback to 0 only satisfies the types.
    this.comingList.array = coming.sort((a, b) => (previewOf(b) ?? 0) - (previewOf(a) ?? 0));
    this.tasksBtn.visible = isOpen(CULTIVATION);
    this.comingBtn.visible = coming.length > 0;
    this.comingRp.visible = coming.some((mode) => previewOf(mode) === CLAIMABLE);
  }

  private showTasks(): void {
    // While the notice manager holds the rows for this event, the data stays as it is, so the rows
    // are not replaced under it.
    if (ItemRenderNoticeManager.instance.holds(this.taskList.items, "LILIAN_UPDATA_TASK_LIST")) return;
    // Joins each task to its table row by the id in its first place. A task without a row yields
    // an empty array and drops out; the pair is wrapped once more because flatMap removes one
    // level.
    this.taskList.datas = ExerciseModel.instance.tasks.flatMap((task) => {
      const row = ExerciseCfg.instance.getTaskCfgById(task[0]);
      return row ? [[row, task] as const] : [];
    });
  }

  /** A task has brought a higher level of cultivation. */
  private celebrate(): void {
    const model = ExerciseModel.instance;
    // currLev serves as the level before the rise and the value read below as the new one. If
    // either level has no row, no dialog opens.
    const before = ExerciseCfg.instance.getZLLCfgByLev(model.currLev);
    const now = ExerciseCfg.instance.getZLLCfgByLev(model.getOtherValue(Value.level));
    if (!before || !now) return;
    // The order is attack, life, defence, as the dialog fills its lines by index. Attack going
    // from 100 to 130 gives 30 in the first place.
    const gains: Gains = [now.attack - before.attack, now.hp - before.hp, now.defence - before.defence];
    WindowManager.instance.openDialog(STRONGER, gains);
  }
}
