/*
 * Keeps the latest state of the wishes and the latest wins, and tells the pages by events when
 * either changes. The state says how far each bag is filled, the table says what a bag costs and
 * holds, and the two are joined by the bag's id. The red point is worked out anew with each state.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { getPropCountById } from "../common/costs";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { DrawState, Win } from "./messages";

/**
 * WISHES picks the table rows and registers the red point. FULL is the filling that one bag takes
 * to open.
 */
const [WISHES, FULL] = [86002, 100];

/** Wishes, and the bags that they fill. */
export class ActivityCizhouWishGameModel {
  static get instance(): ActivityCizhouWishGameModel {
    return ModulesUtil.getInstance(ActivityCizhouWishGameModel);
  }

  private info: DrawState | null = null;
  wins: readonly Win[] = [];

  redDotInit(): void {
    RedPointCtrl.instance.registerFuncIDProperty(WISHES, "cizhouWishGameRp");
  }

  get templateId(): number {
    return this.info?.[0] ?? 0;
  }

  get endTime(): number {
    return this.info?.[2] ?? 0;
  }

  /**
   * Pairs of bag id and filling. The filling may pass 100: 250 stands for two full bags and half
   * of a third.
   */
  get bottleList(): DrawState[3] {
    return this.info?.[3] ?? [];
  }

  getProgressById(bottleId: number): DrawState[3][number] | undefined {
    // Undefined when the state has no entry for the bag; the panel reads that as 0.
    return this.bottleList.find(([id]) => id === bottleId);
  }

  getActivityCizhouWishCfg(funcId: number, templateId: number): readonly RowOf<"operation_game_bottle">[] {
    return DataCfg.rows("operation_game_bottle").filter((row) => row.func === funcId && row.templateId === templateId);
  }

  get bottles(): readonly RowOf<"operation_game_bottle">[] {
    return this.getActivityCizhouWishCfg(WISHES, this.templateId);
  }

  parseActivityInfo(info: DrawState): void {
    // Must come before checkRp() and the event, since both lead to reading the new state.
    this.info = info;
    this.checkRp();
    GlobalData.dispatcher.event("ActivityCizhouWishGameInfoUpdata");
  }

  PareseLogsInfo([wins]: readonly [wins: readonly Win[]]): void {
    this.wins = wins;
    GlobalData.dispatcher.event("ActivityCizhouWishGameLogsInfoUpdata");
  }

  private checkRp(): void {
    // The first bag's cost stands for all, as the wishes are drawn from that bag's row.
    const ticket = this.bottles[0]?.cost[0]?.[0] ?? 0;
    // Either reason lights the point: a bag at 100 or more, or at least one ticket in hand.
    const isFull = this.bottleList.some(([, filled]) => filled >= FULL);
    RedPointCtrl.instance.setRPProperty("cizhouWishGameRp", isFull || getPropCountById(ticket) > 0);
  }
}
