/*
 * Keeps the end of the event and the number of each gift pack bought, and derives from them the
 * time left and the dot for free packs. The server's message replaces both values whole. The end
 * kept here also serves the goals page and the shop.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { SprintRankModel } from "../sprint_rank/SprintRankModel";
import type { SprintGifts } from "./messages";

type Gift = RowOf<"sprint_rank_gift">;
export const [FOR_INGOTS, FOR_BOUND_INGOTS] = [1, 2];

/** The packs of the line that is ranked by power. */
export class ActivityNewServerDiamondModel {
  static get instance(): ActivityNewServerDiamondModel {
    return ModulesUtil.getInstance(ActivityNewServerDiamondModel);
  }

  /** On the server's clock. */
  end = 0;
  private buyList: ReadonlyMap<number, number> = new Map();

  /**
   * Milliseconds left, zero or negative once the end has passed. Until the first message end is 0,
   * which reads as over.
   */
  get activityTime(): number {
    return this.end - GlobalData.serverTime;
  }

  updateInfo([left, bought]: SprintGifts): void {
    // The server tells a remaining time, stored as a moment so that it runs down by itself. Told
    // 60000 at 1000000, the end is 1060000, and 10000 later 50000 are left.
    this.end = left + GlobalData.serverTime;
    this.buyList = new Map(bought);
    // The dot is set before the event, so listeners find it already up to date.
    this.checkFreeState();
    GlobalData.dispatcher.event("SPRINT_GIFT_UPDATE");
  }

  /** Those for nothing stand first. */
  giftsOf(type: number): readonly Gift[] {
    // Filtering keeps the order of the table, so the rows there decide what comes first.
    const { curType } = SprintRankModel.instance;
    return DataCfg.rows("sprint_rank_gift").filter((gift) => gift.type === type && gift.sprintRankType === curType);
  }

  boughtOf = (id: number): number => this.buyList.get(id) ?? 0;

  /** Something can be had for nothing. */
  checkFreeState(): boolean {
    // With a limit of 2, a free pack bought once still lights the dot, and one bought twice does
    // not.
    const isFree =
      !DeviceInfoManager.isIOSShenhe() &&
      this.giftsOf(FOR_BOUND_INGOTS).some(({ id, param, limit }) => param === 0 && this.boughtOf(id) < limit);
    RedPointCtrl.instance.setRPProperty("nesserverCashRP", isFree);
    return isFree;
  }
}
