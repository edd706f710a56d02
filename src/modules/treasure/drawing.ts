import type { RowOf } from "../../../content/table";
import { Channel } from "../../net/Channel";
import { BagModel } from "../bag/BagModel";
import { openLackPropAlert } from "../bag/BagUtil";
import { LackPropAlert } from "../bag/LackPropAlert";
import { getMallByItemId, getPropCountById, goldNotEnoughAlert } from "../common/costs";
import { isCurrency } from "../common/itemIds";
import { getIconById, getItemCfgById } from "../common/items";
import { StoreCfg } from "../config/StoreCfg";
import { TreasureCfg } from "../config/TreasureCfg";
import { WindowManager } from "../core/WindowManager";
import { INGOT } from "../player/currencies";
import { buyWare } from "../store/messages";
import { type HuntWithKeys, StoreModel } from "../store/StoreModel";
import { openWare } from "../store/wares";
import { TreasureCtrl } from "./TreasureCtrl";
import { TreasureModel } from "./TreasureModel";

const [MISSING_ITEM, QUICK_BUY] = [106, 366];

/**
 * Hunts can buy missing keys by themselves. A panel does when the player has ticked it where keys were missing, for what
 * the shop asks; the window of results when he has ticked it there, for ingots alone.
 */
export type Road = "panel" | "results";

const buysKeys = (type: number, road: Road): boolean =>
  road === "panel"
    ? LackPropAlert.remindChecked(TreasureCtrl.instance.getXunBaoFuncId(type))
    : StoreModel.instance.getDontShow(type as HuntWithKeys);

function quickWareOf(itemId: number): RowOf<"mall"> | null {
  const row = getItemCfgById(itemId);
  return StoreCfg.instance.getCfgByitemId(row && "mallId" in row ? row.mallId : 0);
}

/** Leads to the counter that sells the key of a hunt. */
export function showStoreAlert(type: number): void {
  const [itemId] = TreasureCfg.instance.getItemConditionByGrad(type, 0);
  const ware = quickWareOf(itemId);
  if (ware) openWare(ware);
}

/** What the missing keys cost, and whether the player has that; null when no shop sells them. */
function priceOf(type: number, grade: number, road: Road) {
  const [itemId, count] = TreasureCfg.instance.getItemConditionByGrad(type, grade);
  const [currency = 0, unit = 0] = getMallByItemId(itemId)?.price ?? [];
  if (unit === 0) return null;
  const price = (count - BagModel.instance.getItemCountById(itemId)) * unit;
  const payWith = road === "panel" ? currency : INGOT;
  return { price, currency: payWith, isPayable: getPropCountById(payWith) >= price };
}

/** A draw button has been pressed. */
export function press(type: number, grade: number, road: Road): void {
  const [itemId, count] = TreasureCfg.instance.getItemConditionByGrad(type, grade);
  const held = getPropCountById(itemId);
  if (isCurrency(itemId)) {
    // No shop sells it.
    if (held >= count) TreasureCtrl.instance.runXunbao(type, grade);
    else openLackPropAlert(itemId, 1);
    return;
  }
  const isFree = grade === 0 && TreasureModel.instance.fistMianFei(type);
  if (buysKeys(type, road)) {
    const price = held >= count || isFree ? { isPayable: true } : priceOf(type, grade, road);
    if (price?.isPayable) TreasureCtrl.instance.runXunbao(type, grade, true);
    else if (price) goldNotEnoughAlert();
    return;
  }
  const missing = Math.max(1, count) - held;
  if (missing <= 0 || isFree) {
    TreasureCtrl.instance.runXunbao(type, grade);
    return;
  }
  const ware = quickWareOf(itemId);
  if (ware && road === "results") WindowManager.instance.openDialog(QUICK_BUY, [ware, missing]);
  else if (ware && StoreModel.instance.getDontShow(type as HuntWithKeys)) {
    Channel.instance.publish(buyWare, [ware.id, missing]);
  } else {
    const remindId = TreasureCtrl.instance.getXunBaoFuncId(type);
    WindowManager.instance.openDialog(MISSING_ITEM, [itemId, missing, false, remindId]);
  }
}

export interface ShownCost {
  readonly icon: string;
  readonly text: string;
  readonly isEnough: boolean;
}

/** What a draw costs as things stand: keys, or the price of those that are missing. */
export function costOf(type: number, grade: number, road: Road): ShownCost {
  const [itemId, count] = TreasureCfg.instance.getItemConditionByGrad(type, grade);
  const held = getPropCountById(itemId);
  const price = held < count && buysKeys(type, road) ? priceOf(type, grade, road) : null;
  return price
    ? { icon: getIconById(price.currency, true), text: `${price.price}`, isEnough: price.isPayable }
    : { icon: getIconById(itemId, true), text: `${held}/${count}`, isEnough: held >= count };
}
