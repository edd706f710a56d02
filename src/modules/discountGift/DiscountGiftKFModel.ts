/*
 * Joins the gift table with the server's word on what is bought, by system. `series` holds that
 * word; `getCfgListByType` builds the entries from it, and `isOpen` and `checkRP` both work on
 * those entries. `checkRP` isn't called by the updates here, so a caller has to run it after them.
 */
import type { RowOf } from "../../../content/table";
import type { RedPoint } from "../../base/GameEvents";
import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { allGrowth } from "../ride/growth";
import { discountGiftFacts } from "./facts";
import type { SeriesInfo } from "./messages";

export type Gift = RowOf<"discount_gift_kf">;
type Entry = readonly [gift: Gift, isBought: boolean];

/** What is offered to who raises a system, star by star. */
export class DiscountGiftKFModel {
  static get instance(): DiscountGiftKFModel {
    return ModulesUtil.getInstance(DiscountGiftKFModel);
  }

  /** What the page shows when nothing is said. */
  openFuncd = 0;
  private readonly series = new Map<number, ReadonlyMap<number, boolean>>();

  /**
   * Clears first, so systems missing from the message are dropped. The event still goes out once,
   * from `updateGiftInfo`.
   */
  initGiftInfo([series]: SeriesInfo): void {
    this.series.clear();
    this.updateGiftInfo([series]);
  }

  updateGiftInfo([series]: SeriesInfo): void {
    for (const [funcId, rows] of series) {
      // Replaces the whole map of a system, so the message has to list all its bought gifts, not
      // just the changed one.
      this.series.set(funcId, new Map(rows.map(([id, isBought]) => [id, isBought === 1])));
    }
    GlobalData.dispatcher.event("DISCOUNT_GIFT_KF_UPDATE");
  }

  /** Something is left. */
  isOpen(type: number): boolean {
    return this.getCfgListByType(type).some(([, isBought]) => !isBought);
  }

  /**
   * A system the server hasn't named gives an empty list, and so isn't open. Within a named one, a
   * gift the server left out counts as not bought.
   */
  getCfgListByType(type: number): readonly Entry[] {
    const bought = this.series.get(type);
    if (!bought) return [];
    return DataCfg.rows("discount_gift_kf")
      .filter((gift) => gift.type === type)
      .map((gift) => [gift, bought.get(gift.id) ?? false]);
  }

  getRedDotNameByFuncId(funcId: number): RedPoint {
    return discountGiftFacts.redDotOf(funcId);
  }

  /** The system has come as far as the gift asks for. */
  isReached({ type, star }: Gift): boolean {
    const system = allGrowth().find((one) => one.system.rideAdFuncID === type);
    // An unknown system or rank counts as star 0, so a gift that asks for star 0 is reached even
    // then.
    return (system?.model.rank?.[0] ?? 0) >= star;
  }

  /** Free ones that can be had. */
  checkRP(): void {
    for (const type of this.series.keys()) {
      const waits = this.getCfgListByType(type).some(
        ([gift, isBought]) => !isBought && gift.cost <= 0 && this.isReached(gift),
      );
      RedPointCtrl.instance.setRPProperty(this.getRedDotNameByFuncId(type), waits);
    }
  }
}
