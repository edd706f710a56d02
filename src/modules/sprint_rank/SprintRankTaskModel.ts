import type { RowOf } from "../../../content/table";
import { deviceStorage } from "../../base/deviceStorage";
import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { ClaimState } from "../widgets/Claimable";
import type { SprintTask } from "./messages";
import { sprintPages } from "./types";

export type SprintTaskRow = RowOf<"sprint_rank_task">;

/** Each type of the sprints has a task beside its ranking, and knows how strong the player is in it. */
export class SprintRankTaskModel {
  static get instance(): SprintRankTaskModel {
    return ModulesUtil.getInstance(SprintRankTaskModel);
  }

  readonly taskList = new Map<number, SprintTask>();
  curType = 0;

  /** Types that aren't told stand as before. */
  update([type, tasks]: readonly [type: number, tasks: readonly SprintTask[]]): void {
    this.curType = type;
    for (const task of tasks) this.taskList.set(task[0], task);
    for (const [of, , , redPoint] of sprintPages) {
      const [, , state, , end] = this.taskList.get(of) ?? [];
      RedPointCtrl.instance.setRPProperty(redPoint, state === ClaimState.ready && end === 0);
    }
    GlobalData.dispatcher.event("SPRINT_RANK_TASK_UPDATE");
  }

  /** The task that stands for a type: the player's own, else its first. */
  rowOf(type: number): SprintTaskRow | null {
    const task = this.taskList.get(type);
    if (task) return DataCfg.getCfgById("sprint_rank_task", task[1]);
    return DataCfg.rows("sprint_rank_task").find((row) => row.type === type) ?? null;
  }

  // ---- the way with an offer behind it is marked once a day, until it is tapped

  private get key(): string {
    return `sprintRankWay|${PlayerModel.instance.actorId}`;
  }

  get _isFristOpen(): boolean {
    return deviceStorage.get(this.key) !== new Date(GlobalData.serverTime).toDateString();
  }

  wayTapped(): void {
    deviceStorage.set(this.key, new Date(GlobalData.serverTime).toDateString());
  }
}
