/*
 * Holds what the server last told of the revelry and derives the red points and the list of
 * limited tasks from it. Most replies store their values and then call setRP, which sets the red
 * points and raises KUANGHUAN_UPDATE for the windows. A roll goes another way: it is only stored
 * and announced, and the dice window sets it back to null when the light has arrived.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { ClaimState } from "../widgets/Claimable";
import type { LimitTask, LoginTask, Revelry, Rolled } from "./messages";

/**
 * A state that is not named here, such as claimed, gets 2 and stands last.
 */
const ORDER: Readonly<Record<number, number>> = { [ClaimState.ready]: 0, [ClaimState.notYet]: 1 };

/** The revelry of a server's first days: tasks, a dice path, and a gift each day. */
export class KuangHuanModel {
  static get instance(): KuangHuanModel {
    return ModulesUtil.getInstance(KuangHuanModel);
  }

  end = 0;
  giftState: ClaimState = ClaimState.notYet;
  loginTasks: readonly LoginTask[] = [];
  dice = 0;
  field = 0;
  rolled: Rolled | null = null;
  private limited: ReadonlyMap<number, LimitTask> = new Map();

  updateInfo([left, giftState]: Revelry): void {
    // Time left becomes a fixed moment on the server's clock, so countdowns need no further
    // messages.
    this.end = left + GlobalData.serverTime;
    this.giftState = giftState as ClaimState;
    this.setRP();
  }

  LoginTaskRes([tasks]: readonly [tasks: readonly LoginTask[]]): void {
    this.loginTasks = tasks;
    this.setRP();
  }

  DrawTurnFightRes([dice, field]: readonly [dice: number, field: number]): void {
    Object.assign(this, { dice, field });
    this.setRP();
  }

  DrawTurnFightRollRes(rolled: Rolled): void {
    this.rolled = rolled;
    GlobalData.dispatcher.event("KUANGHUAN_ROLLED");
  }

  initData([tasks]: readonly [tasks: readonly LimitTask[]]): void {
    // The new list replaces the old one whole: a task that it leaves out is gone from limitRows.
    this.limited = new Map(tasks.map((task) => [task[0], task]));
    this.setRP();
    GlobalData.dispatcher.event("KUANGHUAN_LIMIT_RES");
  }

  getTask = (id: number): LimitTask | null => this.limited.get(id) ?? null;

  /** Those that can still be reached, or were; what waits stands first. */
  get limitRows(): readonly RowOf<"limit_task">[] {
    const shown = DataCfg.rows("limit_task").filter(({ taskID }) => {
      const [, end = 0, state = ClaimState.notYet] = this.getTask(taskID) ?? [];
      // Only an unfinished task expires. With end 5000 and server time 6000 it is dropped, yet
      // stays if it is ready or claimed; end 0 sets no limit.
      const isExpired = state === ClaimState.notYet && end !== 0 && end < GlobalData.serverTime;
      return this.getTask(taskID) !== null && !isExpired;
    });
    const placeOf = ({ taskID }: RowOf<"limit_task">): number => ORDER[this.getTask(taskID)?.[2] ?? 0] ?? 2;
    // Sorts the array that filter made, so the table keeps its order; equal states stay in table
    // order.
    return shown.sort((a, b) => placeOf(a) - placeOf(b));
  }

  /**
   * Call it after the fields are set, as listeners of KUANGHUAN_UPDATE read them at once.
   */
  private setRP(): void {
    const points = RedPointCtrl.instance;
    const isLoginLit = this.loginTasks.some(([, , state]) => state === ClaimState.ready);
    // The daily gift shares the red point of the login tasks.
    points.setRPProperty("kuanghuanLoginRP", isLoginLit || this.giftState === ClaimState.ready);
    points.setRPProperty("kuanghuanLotteryRP", this.dice > 0);
    points.setRPProperty(
      "kuanghuanLimitRP",
      [...this.limited.values()].some(([, , state]) => state === ClaimState.ready),
    );
    GlobalData.dispatcher.event("KUANGHUAN_UPDATE");
  }
}
