import type { RowOf } from "../../../content/table";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { DataCfg } from "../config/DataCfg";
import { WindowManager } from "../core/WindowManager";
import { bagOfPlayer } from "../player/bag";
import { BOUND_INGOT, INGOT } from "../player/currencies";
import { PlayerModel } from "../player/PlayerModel";
import { getItemTypeById } from "./itemIds";

const CURRENCY = 9;
const MISSING_ITEM_DIALOG = 106;
const USUAL_SHOP = 0;
const TOP_UP_DIALOG = 2662;

/** How much of an item or a currency the player owns. */
export const getPropCountById = (id: number): number =>
  getItemTypeById(id) === CURRENCY
    ? PlayerModel.instance.getCurrencyById(id)
    : (bagOfPlayer()?.getItemCountById(id) ?? 0);

/** Offers to top up; hosts in review have nothing to buy. */
function offerTopUp(currency: number): void {
  if (!DeviceInfoManager.isIOSShenhe()) WindowManager.instance.openDialog(TOP_UP_DIALOG, currency);
}

export const goldNotEnoughAlert = (): void => offerTopUp(INGOT);

export const DiamondNotEnoughAlert = goldNotEnoughAlert;

/** Goes on when the player can pay, else shows him how to get what is missing. */
export function useCurrencyConfirm(id: number, cost: number, paid: () => void): void {
  const missing = cost - getPropCountById(id);
  if (missing <= 0) paid();
  else if (id === INGOT || id === BOUND_INGOT) offerTopUp(id);
  else WindowManager.instance.openDialog(MISSING_ITEM_DIALOG, [id, missing, false]);
}

/** The ware of the usual shop that sells an item; others take things in exchange. */
export const getMallByItemId = (itemId: number): RowOf<"mall"> | null =>
  DataCfg.rows("mall").find((row) => row.itemId === itemId && row.type === USUAL_SHOP) ?? null;
