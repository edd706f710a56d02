/*
 * Lists the tasks of a pass under three tabs, sorted by what the player can do with them. Opening,
 * changing the tab and an update of the pass all lead to the same redraw, which filters the task
 * table anew and asks PassTokenModel for the state of each row.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { DataCfg } from "../config/DataCfg";
import { faces, type PassFace } from "../pass_token/faces";
import { AwardState } from "../pass_token/messages";
import { PassTokenModel } from "../pass_token/PassTokenModel";
import { CustomList } from "../widgets/CustomList";
import { MarriageTokenTaskItem } from "./MarriageTokenTaskItem";
import { MarriageTokenTaskUI } from "./ui/MarriageTokenTaskUI";

type Task = RowOf<"pass_task">;

const TABS = [1, 2, 3];
/** What can be claimed stands first, what is claimed last. */
const ORDER = { [AwardState.claimable]: 0, [AwardState.notYet]: 1, [AwardState.claimed]: 2 };

/** The tasks that lift a month pass. */
export class MarriageTokenTask extends MarriageTokenTaskUI {
  protected readonly face: PassFace = faces.marriage;
  /**
   * With rows 158 high and gaps of 10, three tasks fit into 520 and the edge of a fourth shows.
   */
  protected readonly list = CustomList.create<CustomList<Task>>("v", 0, 0, 662, 520, MarriageTokenTaskItem, 10);

  protected override initialize(): void {
    super.initialize();
    const { pass, tasks } = this.face;
    this.boxList.addChild(this.list);
    this.compPageTab.setValue(
      tasks,
      TABS.map((tab) => `${pass.prefix}TaskRP$${tab}` as const),
      TABS,
    );
    // Centred after the tabs are filled, when the strip has its width: a strip of 480 in a window
    // of 720 starts at 120.
    this.compPageTab.x = (this.width - this.compPageTab.listTab.width) / 2;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, this.face.pass.update, this, this.redraw);
    this.addAutoListener(this.compPageTab, "change", this, this.redraw);
  }

  override onOpened(): void {
    super.onOpened();
    this.compPageTab.selectedIndex = 0;
    this.redraw();
  }

  private redraw(): void {
    const { pass, tabOf } = this.face;
    const tab = this.compPageTab.getSelectGroupId();
    const placeOf = (row: Task): number => ORDER[PassTokenModel.instance.standingOf(row)[0] as keyof typeof ORDER];
    const rows = DataCfg.rows("pass_task").filter((row) => row.passId === pass.id && tabOf(row) === tab);
    // The filter has made a new array, so sorting in place leaves the table alone. Tasks in the
    // same state keep their table order.
    this.list.datas = rows.sort((a, b) => placeOf(a) - placeOf(b));
  }
}
