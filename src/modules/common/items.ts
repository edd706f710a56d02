import type { RowOf } from "../../../content/table";
import type { Image } from "../../engine/ui/Image";
import { LogUtils } from "../../utils/LogUtils";
import { BlendCfg } from "../config/BlendCfg";
import { ItemRuneCfg } from "../config/ItemRuneCfg";
import { ItemBeastCfg, ItemEquipCfg, ItemMaterialCfg, ItemStoneCfg, RuneRefineCfg } from "../config/itemTables";
import type { ItemRecord } from "../player/messages";
import { PlayerModel } from "../player/PlayerModel";
import { getColorByQuality } from "./colours";
import { getItemSubTypeById, getItemTypeById, getStarById, qualityDigitOf, runeBaseOf } from "./itemIds";

/** What the tables say of an item, whichever of them it stands in. */

export type ItemRow = RowOf<"item_equip" | "item_material" | "item_stone" | "rune_refine" | "item_beast">;

const GEM = 4;
const EQUIPMENT = 5;
const ELEMENT = 6;
const RUNE = 7;
const BEAST_GEAR = 8;
const CURRENCY = 9;

/** The global parameter with the kinds of materials that have a bag of their own. */
const OWN_BAG_KINDS = 900301;
/** Things that look different for each occupation: [item type, sub-type]. */
const BY_OCCUPATION = [
  [1, 23],
  [1, 25],
  [CURRENCY, 35],
] as const;

const find = (id: number): ItemRow | null =>
  ItemEquipCfg.instance.getItemCfgById(id) ??
  ItemMaterialCfg.instance.getItemCfgById(id) ??
  ItemStoneCfg.instance.getItemCfgById(id) ??
  RuneRefineCfg.instance.getCfgById(id) ??
  ItemBeastCfg.instance.getItemCfgById(id);

const runeOf = (id: number): RowOf<"item_rune"> | null => ItemRuneCfg.instance.getCfgById(runeBaseOf(id));

export function getItemCfgById(id: number): ItemRow | null {
  const row = find(id);
  if (!row) console.error(`道具id是空 ${id}`);
  return row;
}

export const getItemQualityById = (id: number): number => find(id)?.quality ?? qualityDigitOf(id);

/** Above 0 when the first piece of gear is better: of a higher quality, or of the same with more stars. */
export const compareGear = (itemId: number, other: number): number =>
  getItemQualityById(itemId) - getItemQualityById(other) || getStarById(itemId) - getStarById(other);

export const getColorById = (id: number): string => getColorByQuality(getItemQualityById(id));

export function getNameById(id: number): string {
  switch (getItemTypeById(id)) {
    case EQUIPMENT:
      return ItemEquipCfg.instance.getItemCfgById(id)?.name ?? "";
    case GEM:
      return ItemStoneCfg.instance.getItemCfgById(id)?.name ?? "";
    case RUNE:
      return runeOf(id)?.name ?? "";
    case BEAST_GEAR:
      return ItemBeastCfg.instance.getItemCfgById(id)?.name ?? "";
    default:
      return ItemMaterialCfg.instance.getItemCfgById(id)?.name ?? "";
  }
}

export const getItemNameById = getNameById;

/** As `getNameById`, but only for items that are listed in a table of their own. */
export function getNameByItemId(id: number): string {
  const row = getItemCfgById(id);
  if (!row) return "";
  return "name" in row ? row.name : getItemTypeById(id) === RUNE ? (runeOf(id)?.name ?? "") : "";
}

/** The picture of an item; `occ` 0 means the player's own occupation. */
export function getIconById(id: number, small: boolean | null = false, occ = 0): string {
  const type = getItemTypeById(id);
  const path = (folder: string, icon: string | number = ""): string =>
    icon === "" ? "" : `resources/icon/${folder}/${icon}${small ? "_s" : ""}.png`;
  if (type === EQUIPMENT) return path("item", ItemEquipCfg.instance.getItemCfgById(id, occ)?.icon);
  if (type === GEM) return path("item", ItemStoneCfg.instance.getItemCfgById(id)?.icon);
  if (type === RUNE) return path("lingbao", runeOf(id)?.icon);
  if (type === BEAST_GEAR) return path("item", ItemBeastCfg.instance.getItemCfgById(id)?.icon);
  const row = ItemMaterialCfg.instance.getItemCfgById(id);
  if (!row) {
    LogUtils.info(7, `itemId: ${id} cfg is null`);
    return "";
  }
  const icon = Number.parseInt(row.icon, 10);
  const differs = BY_OCCUPATION.some(([of, kind]) => of === type && kind === getItemSubTypeById(id));
  return path("item", differs ? icon + (occ || PlayerModel.instance.occ) : icon);
}

/** How many of an item fit into one cell of a bag. */
export function getOverlapByItemId(id: number): number {
  switch (getItemTypeById(id)) {
    case RUNE:
      return runeOf(id)?.stack ?? 1;
    case EQUIPMENT:
      return ItemEquipCfg.instance.getItemCfgById(id)?.stack ?? 1;
    case GEM:
      return ItemStoneCfg.instance.getItemCfgById(id)?.stack ?? 1;
    default:
      return ItemMaterialCfg.instance.getItemCfgById(id)?.stack ?? 1;
  }
}

const BAG_BY_TYPE: Readonly<Record<number, number>> = { [EQUIPMENT]: 1, [GEM]: 2, [RUNE]: 5, [BEAST_GEAR]: 9 };
const BAG_OF_ELEMENTS: Readonly<Record<number, number>> = { 61: 10, 62: 11 };
const OWN_BAG = 8;

/** The sub-types of materials that lie in a bag of their own. */
export const getItemSubTypeArr = (): readonly number[] => BlendCfg.instance.getIntParam(OWN_BAG_KINDS) ?? [];

export function getBagIdById(id: number): number {
  const type = getItemTypeById(id);
  if (type === ELEMENT) return BAG_OF_ELEMENTS[Math.floor(id / 1_000_000)] ?? 0;
  return BAG_BY_TYPE[type] ?? (getItemSubTypeArr().includes(getItemSubTypeById(id)) ? OWN_BAG : 0);
}

/** The rewards of a table as records for item slots. */
export const formatItemData = (rewards: readonly (readonly number[])[], multiplier = 1): ItemRecord[] =>
  rewards.map(([id = 0, count = 0]) => [id, count * multiplier, 0, null]);

export const processCfgItemsToItems = (rewards: readonly (readonly number[])[]): ItemRecord[] =>
  formatItemData(rewards);

export function setItemIcon(image: Image, id: number, small = true): void {
  image.skin = getIconById(id, small);
}

export const setCurrencyIconSmall = (image: Image, id: number): void => setItemIcon(image, id);
