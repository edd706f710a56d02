import { GlobalData } from "../../base/GlobalData";
import { getPropCountById } from "../common/costs";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { PavilionGoods, Purchase } from "./messages";

export const SIGN_IN_SCORE = 96350001;

/** Which treasure hunts buy their missing keys without a word, by their types. */
const dontShow = {
  0: "dontShowTreasure",
  1: "dontShowDianFeng",
  2: "dontShowZhiZun",
  3: "dontShowFuWen",
  4: "dontShowTalisman",
  6: "dontShowSixKarma",
} as const;

export type HuntWithKeys = keyof typeof dontShow;

/** What the player has bought in the shops. */
export class StoreModel {
  static get instance(): StoreModel {
    return ModulesUtil.getInstance(StoreModel);
  }

  nineDoorCoin = 0;
  /** What the jade pavilion offers, and when it offers other things. */
  idList: readonly PavilionGoods[] = [];
  f5Time = 0;
  dontShowTreasure = false;
  dontShowDianFeng = false;
  dontShowZhiZun = false;
  dontShowFuWen = false;
  dontShowTalisman = false;
  dontShowSixKarma = false;
  private purchases = new Map<number, Purchase>();
  private _purchaseReply: readonly [code: number] | null = null;

  setDontShow(hunt: HuntWithKeys, isSilent: boolean): void {
    this[dontShow[hunt]] = isSilent;
  }

  getDontShow(hunt: HuntWithKeys): boolean {
    return this[dontShow[hunt]];
  }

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

  /** Lights while the score of the sign-in pays for something. */
  checkRP(): void {
    const score = getPropCountById(SIGN_IN_SCORE);
    const isPayable = DataCfg.rows("mall").some(({ id, price: [currency, price = 0], limit: [kind = 0, most = 0] }) => {
      const isThere = kind === 0 || most === 0 || (this.getLimitById(id)?.[1] ?? 0) < most;
      return currency === SIGN_IN_SCORE && price <= score && isThere;
    });
    RedPointCtrl.instance.setRPProperty("storeRP", isPayable);
  }
}
