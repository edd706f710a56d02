/*
 * Shows the week's activity points, the rewards they unlock and the progress of each task.
 * Everything is built anew from ActivityWeekModel and the tables, on opening and on every
 * ACTIVITY_WEEK_KUANGHUAN_UPDATE, so a claim shows up only once the server has sent the new state.
 */
import { GlobalData } from "../../base/GlobalData";
import { DataCfg } from "../config/DataCfg";
import type { Claimable } from "../widgets/Claimable";
import { ActivityWeekCtrl } from "./ActivityWeekCtrl";
import { ActivityWeekModel, tiersOf } from "./ActivityWeekModel";
import { WeekTasksUI } from "./ui/WeekTasksUI";

const [DONE, OPEN] = ["#2be45c", "#ffe9b8"];
/**
 * A row needs an id, though claiming this reward sends none.
 */
const ALL = 0;

/** What the player does in a week adds up to rewards. */
export class WeekTasks extends WeekTasksUI {
  protected override initialize(): void {
    super.initialize();
    this.closeOnSide = true;
    this.taskLines.fontSize = 22;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "ACTIVITY_WEEK_KUANGHUAN_UPDATE", this, this.show);
  }

  override onOpened(): void {
    super.onOpened();
    this.show();
  }

  private show(): void {
    const model = ActivityWeekModel.instance;
    this.pointsTxt.text = `本周活跃：${model.points}`;
    const points = tiersOf("weekPoints").map(
      (tier): Claimable => ({
        id: tier.id,
        rewards: tier.rewards,
        text: `活跃达到${tier.need}`,
        progress: [model.points, tier.need],
        state: model.pointState(tier),
        claim: () => ActivityWeekCtrl.instance.WeekTaskPointReward(tier.id),
      }),
    );
    // Every weekItem row gets the same id and the same state, which suits a table with one such
    // row.
    const item = tiersOf("weekItem").map(
      ({ rewards }): Claimable => ({
        id: ALL,
        rewards,
        text: "完成本周全部任务",
        state: model.itemState,
        claim: () => ActivityWeekCtrl.instance.WeekTaskItemReward(),
      }),
    );
    // The reward for all tasks stands above the tiers of points.
    this.list.rows = [...item, ...points];
    this.taskLines.texts = DataCfg.rows("week_task").map(({ id, name, need, points: worth }) => {
      // Progress is capped at the need, so 7 of 5 reads 5/5 in the DONE colour, while 3 of 5 reads
      // 3/5 in the OPEN one. A task the reply does not list counts as 0.
      const done = Math.min(need, model.progressOf(id));
      return `${name}　<span style='color:${done >= need ? DONE : OPEN}'>${done}/${need}</span>　活跃+${worth}`;
    });
  }
}
