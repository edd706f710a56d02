/*
 * Keeps the last jade and fortune the server reported and derives from them, the bag and the
 * prices whether the two red points show. The setters store first and raise their event last, so
 * that a listener reading the fields finds the new values. The jade count and the warehouse
 * records are not stored but looked up at each read.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Replied } from "../../net/message";
import { BagModel } from "../bag/BagModel";
import { getPropCountById } from "../common/costs";
import { ModulesUtil } from "../common/ModulesUtil";
import { TreasureCfg } from "../config/TreasureCfg";
import type { ItemRecord } from "../player/messages";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { hunts, PRAYERS } from "../treasure/hunts";
import type { fortuneState, jadeState, Reward } from "./messages";

/** The player's jade, what it has brought him, and what he may still get. */
export class ZXianYuModel {
  static get instance(): ZXianYuModel {
    return ModulesUtil.getInstance(ZXianYuModel);
  }

  readonly id = 94142501;
  xianyuLimit = 0;
  _everydayMaxLimit = 0;
  /**
   * Null until the first jadeState; readers take the price at index 1 and need a fallback until
   * then.
   */
  updateVlaue: readonly [currency: number, price: number] | null = null;
  fuyu = 0;
  taskActivesAward: readonly (readonly Reward[])[] = [];
  private next: readonly [need: number, claimed: number] | null = null;

  get xianyu(): number {
    return getPropCountById(this.id);
  }

  get items(): readonly ItemRecord[] {
    // Both fallbacks end in a list, so callers may read its length unchecked.
    return BagModel.instance.getItemsByBagId(hunts[PRAYERS]?.bag ?? 0) ?? [];
  }

  /** What the next reward needs, and how many have been claimed. */
  getFuYuanAward(): readonly [need: number, claimed: number] | null {
    return this.next;
  }

  get isRewardDue(): boolean {
    // A need of 0 is never due, though 0 of 0 would pass the comparison. With a need of 100, a
    // fortune of 99 is not due and 100 is.
    return this.next !== null && this.next[0] > 0 && this.fuyu >= this.next[0];
  }

  setState([today, cap, refreshPrice]: Replied<typeof jadeState>): void {
    this.xianyuLimit = today;
    this._everydayMaxLimit = cap;
    this.updateVlaue = [0, refreshPrice];
    GlobalData.dispatcher.event("ZXIANYU_UPDATE");
  }

  setFortune([fortune, need, claimed, rewards]: Replied<typeof fortuneState>): void {
    this.fuyu = fortune;
    this.next = [need, claimed];
    this.taskActivesAward = rewards;
    // Has to follow the assignments, as isRewardDue reads fuyu and next.
    this.checkRP();
    GlobalData.dispatcher.event("ZXIANYU_FUYUAN_UPDATE");
  }

  checkRP(): void {
    const [, price] = TreasureCfg.instance.getItemConditionByGrad(PRAYERS, 0);
    // Without the check for a positive price, a price of 0 would light the point even for a player
    // with no jade.
    const canPray = price > 0 && this.xianyu >= price;
    RedPointCtrl.instance.setRPProperty("zxianYuTreasurePanelRP", this.isRewardDue || canPray);
    RedPointCtrl.instance.setRPProperty("zxianYuBagPanelRP", this.items.length > 0);
  }
}
