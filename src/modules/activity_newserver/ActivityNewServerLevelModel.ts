/*
 * Holds what the server tells of the new-server mall: the day, the progress of each condition and
 * the counts bought. Table rows are picked by page and current day and then judged against these
 * maps. Each message replaces everything, sets the red dots of both pages and then tells the
 * views.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { GoalNode, NewServerMall } from "./messages";

export type MallRow = RowOf<"sprint_rank_mall">;
export const [GOALS, GOODS] = [1, 2];

/** The goals and goods of each of the server's first days. */
export class ActivityNewServerLevelModel {
  static get instance(): ActivityNewServerLevelModel {
    return ModulesUtil.getInstance(ActivityNewServerLevelModel);
  }

  currentDay = 0;
  conditions: ReadonlyMap<number, GoalNode> = new Map();
  private buyList: ReadonlyMap<number, number> = new Map();

  update([day, goals, bought]: NewServerMall): void {
    // The three fields are set before the dots are worked out, because rowsOf, isMet and isSoldOut
    // read them.
    this.currentDay = day;
    this.conditions = new Map(goals.map((goal) => [goal[0], goal]));
    this.buyList = new Map(bought);
    // A dot asks for a row that is free, met and not sold out; something that costs does not light
    // it.
    const has = (page: number): boolean =>
      this.rowsOf(page).some((row) => row.price === 0 && this.isMet(row) && !this.isSoldOut(row));
    RedPointCtrl.instance.setRPProperty("nesserverLvlUpRP", has(GOALS));
    RedPointCtrl.instance.setRPProperty("nesserverShopFreeRP", has(GOODS));
    GlobalData.dispatcher.event("SPRINT_MALL_UPDATE");
  }

  rowsOf(page: number): readonly MallRow[] {
    return DataCfg.rows("sprint_rank_mall").filter((row) => row.page === page && row.serverDay === this.currentDay);
  }

  isMet({ id }: MallRow): boolean {
    // The default target of 1 leaves a row without progress data unmet, as 0 >= 1 fails.
    const [, , value = 0, target = 1] = this.conditions.get(id) ?? [];
    return value >= target;
  }

  boughtOf = (id: number): number => this.buyList.get(id) ?? 0;

  /**
   * A limit of 0 is treated as 1: such a row is open at 0 bought and sold out at 1.
   */
  isSoldOut = ({ id, limit }: MallRow): boolean => this.boughtOf(id) >= Math.max(1, limit);
}
