/*
 * Lists the activities, sorted by state, and rebuilds the list when a scene state or an estate
 * event arrives. The rows and their states come from ActivityAllModel; each row then runs its own
 * countdown.
 */
import { GlobalData } from "../../base/GlobalData";
import { ActivityAllModel } from "../activity_all/ActivityAllModel";
import { CustomListNew } from "../widgets/CustomListNew";
import { type Activity, DailyTaskGameplayItem2 } from "./DailyTaskGameplayItem2";
import { DailyTaskModel } from "./DailyTaskModel";
import { DailyTaskGameplayViewUI } from "./ui/DailyTaskGameplayViewUI";

/** What is held today, the nearest first. */
export class DailyTaskGameplayPanle extends DailyTaskGameplayViewUI {
  private readonly list = CustomListNew.create<CustomListNew<Activity>>(
    "v",
    29,
    110,
    664,
    995,
    DailyTaskGameplayItem2,
    6,
  );

  protected override initialize(): void {
    super.initialize();
    this.addChild(this.list);
  }

  protected override addListeners(): void {
    super.addListeners();
    for (const event of ["DUNGEON_SCENE_STATE_UPDATE", "XIANFU_EVENT_UPDATE"] as const) {
      this.addAutoListener(GlobalData.dispatcher, event, this, this.show);
    }
  }

  override onOpened(): void {
    super.onOpened();
    // Updates the activity model before the first drawing, so that show sorts by current states.
    DailyTaskModel.instance.onEvtDUNGEON_SCENE_STATE_UPDATE();
    this.show();
  }

  private show(): void {
    const hub = ActivityAllModel.instance;
    // The higher state comes first: for states 4 and 2 the difference is 2 - 4 = -2, which puts
    // the 4 ahead. Equal states give 0 and fall back to the configured order.
    const rows = hub.activityAllDate?.sort((a, b) => hub.getState(b) - hub.getState(a) || a.order - b.order);
    // sort works in place, so the list is given a copy of its own. With no rows the list keeps
    // what it had.
    if (rows?.length) this.list.datas = [...rows];
  }
}
