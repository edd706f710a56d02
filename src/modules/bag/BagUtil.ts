import type { GameEvent } from "../../base/GameEvents";
import { GlobalData } from "../../base/GlobalData";
import { summed } from "../../utils/summed";
import { getItemSubTypeById, getItemTypeById, getPartById } from "../common/itemIds";
import { formatItemData } from "../common/items";
import { BlendCfg } from "../config/BlendCfg";
import { WindowManager } from "../core/WindowManager";
import { ActiveTipSubTypeList } from "../item/ItemUtil";
import { DropNoticeManager } from "../notice/DropNoticeManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import type { ItemRecord } from "../player/messages";
import { PlayerCtrl } from "../player/PlayerCtrl";
import { PlayerModel } from "../player/PlayerModel";
import { vipFacts } from "../vip/facts";
import { BagModel } from "./BagModel";
import { capacityOf } from "./capacity";
import { findFullBag } from "./room";

const MATERIAL = 1;
const EQUIPMENT = 5;
const BEAST_GEAR = 8;
const EQUIPMENT_BAG = 1;
const CELLS_LEFT_FOR_SMELTING = 10007;

const GAINS = 212;
const MISSING_ITEM = 106;
const SMELTING = 108;
const RECYCLE = 738;
const ITEM_TIP = 1210;
const MODEL_TIP = 1211;
const EQUIP_TIP = 900802;
const EQUIP_COMPARISON = 900803;
const BEAST_TIP = 900804;

/** Shows how to get what the player lacks. */
export function openLackPropAlert(itemId: number, missing: number): void {
  WindowManager.instance.openDialog(MISSING_ITEM, [itemId, missing]);
}

/** Opens the tip that fits an item; equipment that the player doesn't own is shown beside what he wears in its place. */
export function openBagItemTip(item: ItemRecord): void {
  const [windowId, param] = tipOf(item);
  WindowManager.instance.openDialog(windowId, param);
}

function tipOf(item: ItemRecord): readonly [windowId: number, param: unknown] {
  const [id, , uid] = item;
  switch (getItemTypeById(id)) {
    case EQUIPMENT: {
      const isCompared = uid <= 1 && PlayerModel.instance.getEquipByPart(getPartById(id)) !== null;
      return isCompared ? [EQUIP_COMPARISON, [item]] : [EQUIP_TIP, item];
    }
    case BEAST_GEAR:
      return [BEAST_TIP, [item, 0]];
    case MATERIAL:
      return [ActiveTipSubTypeList.includes(getItemSubTypeById(id)) ? MODEL_TIP : ITEM_TIP, item];
    default:
      return [ITEM_TIP, item];
  }
}

/** A draw's animation has ended: the player is told what it has brought. */
export function delayedPutInBag(): void {
  const bag = BagModel.instance;
  for (const [bagId, source, record] of bag.clearDelayedItems()) bag.enterBagTip(bagId, source, record, true);
  PlayerCtrl.instance.delayedPutInAddItems();
}

/** Lists what a draw has brought; equal things together, for a hundred would take a while to pass by. */
export function showWon(
  rewards: readonly (readonly [itemId: number, count: number, ...unknown[]])[],
  ms?: number,
): void {
  if (rewards.length > 0) WindowManager.instance.open(GAINS, [formatItemData(summed(rewards)), null, ms]);
}

/**
 * An event has brought the answer to a draw to its page, which tells in its own time what was won. Who has left the page
 * meanwhile is told at once.
 */
export function tellIfLeft(drawn: GameEvent, rewards?: Parameters<typeof showWon>[0]): void {
  if (!GlobalData.dispatcher.hasListener(drawn)) tellAtOnce(rewards);
}

/** Tells what a draw has brought that no page shows. Gains that are told when they are let out need not be listed. */
export function tellAtOnce(rewards: Parameters<typeof showWon>[0] = []): void {
  delayedPutInBag();
  if (rewards.length > 0) DropNoticeManager.instance.addItems(formatItemData(summed(rewards)));
}

/** All cells of a bag, taken or free. */
export function getCapacity(bagId: number): number {
  return capacityOf(bagId, vipFacts.vipLevel());
}

/** Whether rewards find room. The player has been told when they don't. */
export function canAddItemsByBagIdCount(rewards: readonly ItemRecord[]): boolean {
  const bag = BagModel.instance;
  const full = findFullBag(rewards, (bagId) => bag.getItemsByBagId(bagId) ?? [], vipFacts.vipLevel());
  if (full === null) return true;
  if (full === EQUIPMENT_BAG) WindowManager.instance.openDialog(RECYCLE);
  else SystemNoticeManager.instance.addNotice("背包空间不足", true);
  return false;
}

/** Whether the equipment bag is nearly full, and smelting would make room. */
export function needsSmelting(): boolean {
  const bag = BagModel.instance;
  const least = BlendCfg.instance.getIntParam(CELLS_LEFT_FOR_SMELTING)?.[0] ?? 0;
  return bag.getBagEnoughById(EQUIPMENT_BAG) <= least && bag.getSmeltRank().length > 0;
}

/** Whether equipment should be smelted before the player wins more; he is asked to then. */
export function checkNeedSmeltTip(): boolean {
  if (!needsSmelting()) return false;
  const windows = WindowManager.instance;
  if (!windows.isOpened(RECYCLE) && !windows.isOpened(SMELTING)) windows.openDialog(RECYCLE);
  return true;
}
