import type { RowOf } from "../../../content/table";
import { getItemCfgById } from "../common/items";
import { StoreCfg } from "../config/StoreCfg";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { noticeError } from "../notice/noticeError";
import { StoreModel } from "./StoreModel";

export type Ware = RowOf<"mall">;

const COUNTER = 103;
const LIMIT_REACHED = 12021;

/** How often a ware can still be bought in its period; only what `isLimited` runs out. */
export const leftOf = ({ id, limit: [, most = 0] }: Ware): number =>
  most - (StoreModel.instance.getLimitById(id)?.[1] ?? 0);

export const isLimited = ({ limit: [kind = 0, most = 0] }: Ware): boolean => kind > 0 && most > 0;

export const isSoldOut = (ware: Ware): boolean => isLimited(ware) && leftOf(ware) <= 0;

/** All of a shop's tab that has a price and that the player can use: what systems eat waits until they open. */
export const waresOf = (type: number, child: number): Ware[] =>
  StoreCfg.instance.getTypeStoreCfgByChildType(type, child).filter(({ itemId, price: [, price = 0] }) => {
    const row = getItemCfgById(itemId);
    const funcId = row && "funcId" in row ? row.funcId : 0;
    return price > 0 && (funcId === 0 || FuncOpenModel.instance.getFuncIsOpen(funcId));
  });

/** Leads to the counter, which asks how many. */
export function openWare(ware: Ware): void {
  if (isSoldOut(ware)) noticeError(LIMIT_REACHED);
  else WindowManager.instance.openDialog(COUNTER, [ware, leftOf(ware)]);
}
