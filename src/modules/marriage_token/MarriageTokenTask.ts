import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { DataCfg } from "../config/DataCfg";
import { AwardState } from "../pass_token/messages";
import { PassTokenModel } from "../pass_token/PassTokenModel";
import { CustomList } from "../widgets/CustomList";
import { PASS } from "./claimLevels";
import { MarriageTokenTaskItem } from "./MarriageTokenTaskItem";
import { MarriageTokenTaskUI } from "./ui/MarriageTokenTaskUI";

const CYCLES = [1, 2, 3];
const LABELS = ["每日任务", "每周任务", "情缘任务"];
/** What can be claimed stands first, what is claimed last. */
const ORDER = { [AwardState.claimable]: 0, [AwardState.notYet]: 1, [AwardState.claimed]: 2 };

/** The tasks that lift the couples' pass. */
export class MarriageTokenTask extends MarriageTokenTaskUI {
  private readonly list = CustomList.create<CustomList<RowOf<"pass_task">>>(
    "v",
    0,
    0,
    662,
    520,
    MarriageTokenTaskItem,
    10,
  );

  protected override initialize(): void {
    super.initialize();
    this.boxList.addChild(this.list);
    this.compPageTab.setValue(
      LABELS,
      CYCLES.map((cycle) => `marriageTokenTaskRP$${cycle}` as const),
      CYCLES,
    );
    this.compPageTab.x = (this.width - this.compPageTab.listTab.width) / 2;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "MARRIAGE_TOKEN_UPDATA", this, this.redraw);
    this.addAutoListener(this.compPageTab, "change", this, this.redraw);
  }

  override onOpened(): void {
    super.onOpened();
    this.compPageTab.selectedIndex = 0;
    this.redraw();
  }

  private redraw(): void {
    const cycle = this.compPageTab.getSelectGroupId();
    const placeOf = ({ taskId }: RowOf<"pass_task">): number => {
      const state = PassTokenModel.instance.getMarriageTokenTaskDataByTaskID(taskId)?.[2] ?? AwardState.notYet;
      return ORDER[state as keyof typeof ORDER];
    };
    const rows = DataCfg.rows("pass_task").filter((row) => row.passId === PASS && row.cycle === cycle);
    this.list.datas = rows.sort((a, b) => placeOf(a) - placeOf(b));
  }
}
