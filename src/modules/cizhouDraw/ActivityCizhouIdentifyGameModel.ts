/*
 * Keeps the latest state of the stone draw and the latest wins, and sends an event when either is
 * replaced. Most getters read that one stored state, so before it arrives the template id, the end
 * time and the luck are all 0. The kinds of stone are not in the state: they are table rows,
 * picked by the template id that the state names.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { getPropCountById } from "../common/costs";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { DrawState, Win, Wins } from "./messages";

/** Stones that the player has cut open to see what is inside. */
export class ActivityCizhouIdentifyGameModel {
  static get instance(): ActivityCizhouIdentifyGameModel {
    return ModulesUtil.getInstance(ActivityCizhouIdentifyGameModel);
  }

  private info: DrawState | null = null;
  private wins: readonly Win[] = [];

  redDotInit(): void {
    RedPointCtrl.instance.registerFuncIDProperty(this.activityId, "cizhouIdentifyGameRp");
  }

  get activityId(): number {
    // The activity is the smallest funcId in the table. An empty table gives Infinity, which
    // matches no row.
    return Math.min(...DataCfg.rows("operation_game_egg").map(({ funcId }) => funcId));
  }

  get templateId(): number {
    return this.info?.[0] ?? 0;
  }

  get endTime(): number {
    return this.info?.[2] ?? 0;
  }

  get activityLogInfo(): readonly Win[] {
    return this.wins;
  }

  getActivityCizhouWishCfg(funcId: number, templateId: number): readonly RowOf<"operation_game_egg">[] {
    return DataCfg.rows("operation_game_egg").filter((row) => row.funcId === funcId && row.templateId === templateId);
  }

  get kinds(): readonly RowOf<"operation_game_egg">[] {
    return this.getActivityCizhouWishCfg(this.activityId, this.templateId);
  }

  getLcukyVal(kindId: number): number {
    // The fourth element holds pairs of kind id and luck; a kind that is not listed has a luck of
    // 0.
    return this.info?.[3].find(([id]) => id === kindId)?.[1] ?? 0;
  }

  parseActivityInfo(info: DrawState): void {
    // Stored before checkRp(), which finds the kinds through the template id in here, and before
    // the event, whose listeners read the getters.
    this.info = info;
    this.checkRp();
    GlobalData.dispatcher.event("ActivityCizhouIdentifyGameInfoUpdata");
  }

  /** Wins of treasure plates come by the same message. */
  PareseLogsInfo(wins: Wins): void {
    // Only a list marked 0 replaces the wins kept here; any other goes just to the shared event
    // below.
    if (!wins[1]) {
      this.wins = wins[0];
      GlobalData.dispatcher.event("ActivityCizhouIdentifyGameLogsInfoUpdata");
    }
    // Wrapped in an array because the event carries one argument, and that argument is itself an
    // array.
    GlobalData.dispatcher.event("BAOPAN_SERVER_INFO_UPDATE", [wins]);
  }

  checkRp(): void {
    if (!this.info) return;
    // A single ticket of any kind is enough, and a kind without a cost is passed over.
    const waits = this.kinds.some(({ cost: [price] }) => price && getPropCountById(price[0]) > 0);
    RedPointCtrl.instance.setRPProperty("cizhouIdentifyGameRp", waits);
  }
}
