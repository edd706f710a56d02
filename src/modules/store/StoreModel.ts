import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";
import type { Purchase } from "./messages";

/** What the player has bought in the shops. */
export class StoreModel {
  static get instance(): StoreModel {
    return ModulesUtil.getInstance(StoreModel);
  }

  nineDoorCoin = 0;
  private purchases = new Map<number, Purchase>();
  private _purchaseReply: readonly [code: number] | null = null;

  /** All purchases of limited wares. */
  set GetMallInfo(purchases: readonly Purchase[]) {
    this.purchases = new Map();
    this.UpdateMallInfo = purchases;
  }

  /** Those that have changed. */
  set UpdateMallInfo(purchases: readonly Purchase[]) {
    for (const purchase of purchases) this.purchases.set(purchase[0], purchase);
  }

  getLimitById(mallId: number): Purchase | null {
    return this.purchases.get(mallId) ?? null;
  }

  get PurchaseReply(): readonly [code: number] | null {
    return this._purchaseReply;
  }

  set PurchaseReply(value: readonly [code: number] | null) {
    this._purchaseReply = value;
    GlobalData.dispatcher.event("PURCHASE_REPLY");
  }
}
