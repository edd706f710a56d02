import { GlobalData } from "../../base/GlobalData";
import { DataCfg } from "../config/DataCfg";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { isOffered } from "../main/entries";
import { dailyTaskFacts } from "./facts";
import { DailyTaskViewUI } from "./ui/DailyTaskViewUI";

/** What can be done today: first what has tries left, then the rest, then what opens later. */
export class DailyTaskPanel extends DailyTaskViewUI {
  protected override addListeners(): void {
    super.addListeners();
    for (const event of ["DUNGEON_TIMES_UPDATE", "FUNC_OPEN_UPDATE", "SWEEPING_UPDATE"] as const) {
      this.addAutoListener(GlobalData.dispatcher, event, this, this.show);
    }
  }

  override onOpened(): void {
    super.onOpened();
    this.show();
  }

  private show(): void {
    const isOpen = (funcId: number): boolean => FuncOpenModel.instance.getFuncIsOpen(funcId);
    const rank = (funcId: number): number =>
      isOpen(funcId) ? ((dailyTaskFacts.timesOf(funcId)?.[0] ?? 0) > 0 ? 0 : 1) : 2;
    this.list.array = DataCfg.rows("daily_mode")
      .filter(({ funcId }) => isOffered(funcId))
      .sort((a, b) => rank(a.funcId) - rank(b.funcId));
  }
}
