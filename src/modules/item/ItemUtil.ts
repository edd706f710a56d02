/*
 * Answers what a tip needs to know of an item: which buttons and picture it gets, what a box
 * holds, which attributes it gives and how strong it makes. The functions take type and sub-type
 * from the item id and choose the config table by them. A material may also lead on, through its
 * linked id, to a title, a head icon or a tip model that a feature has registered. No state is
 * kept here between calls, and rows that aren't found are met with fallbacks, not errors.
 */
import type { RowOf } from "../../../content/table";
import type { AttrPair } from "../../utils/attr/attributes";
import { getColorByQuality } from "../common/colours";
import { sexHeadIcon } from "../common/heads";
import { getItemSubTypeById, getItemTypeById } from "../common/itemIds";
import { bigNumToString } from "../common/numbers";
import { ActionOpenCfg } from "../config/ActionOpenCfg";
import { AttrItemCfg } from "../config/AttrItemCfg";
import { DataCfg } from "../config/DataCfg";
import { DesignationCfg } from "../config/DesignationCfg";
import { HeadIconCfg } from "../config/headTables";
import { ItemBeastCfg, ItemEquipCfg, ItemMaterialCfg, ItemStoneCfg, RuneRefineCfg } from "../config/itemTables";
import type { ItemRecord } from "../player/messages";
import { type TipModel, tipModelOf } from "./tipModels";

/** What the tips of items ask: what to show, which attributes, how strong. */

type SubTypes = Readonly<Record<number, readonly number[]>>;

/**
 * Item types, as getItemTypeById gives them. LINGBAO, STRENGTHENING_CURRENCY, TITLE and HEAD
 * further down are sub-types and are compared with getItemSubTypeById instead.
 */
const MATERIAL = 1;
const GEM = 4;
const EQUIPMENT = 5;
const ELEMENT = 6;
const RUNE = 7;
const BEAST_GEAR = 8;
const CURRENCY = 9;
const USABLE = [2, 3];
const LINGBAO = 10;
/** Currencies of this kind make stronger, as materials do. */
const STRENGTHENING_CURRENCY = 42;
const TITLE = 48;
const HEAD = 82;
/**
 * Not types but places in the detail of an equipment record, read by ownPowerOf.
 */
const BASE_POWER = 6;
const TOTAL_POWER = 7;

/**
 * Item type to the sub-types that count: here type 3 with sub-type 18 is listed, type 3 with
 * sub-type 20 is not.
 */
const ItemShowUseNum: SubTypes = { 3: [18, 19], 2: [6] };
const ItemReward: SubTypes = { 1: [84, 85, 86, 31], 3: [19] };
const ItemCompImage: SubTypes = { 1: [TITLE, HEAD, 89] };
/** Materials that activate something. */
export const ActiveTipSubTypeList: readonly number[] = [51, 54, 55, 56, 57, 58, 59, 61, 64, 88];

/**
 * A type without an entry in the list gives undefined, which counts as not listed.
 */
const isListed = (list: SubTypes, id: number): boolean =>
  list[getItemTypeById(id)]?.includes(getItemSubTypeById(id)) ?? false;

/**
 * The first param of a material's row. It is 0 when there is no row or no param, and callers take
 * 0 as no link.
 */
const linkedIdOf = (id: number): number => ItemMaterialCfg.instance.getItemCfgById(id)?.params[0] ?? 0;

/** Whether a record lies in a bag and is not only shown. */
export const checkItemInPackage = ([, , uid]: ItemRecord): boolean => uid > 1;

export const isLingbao = (id: number): boolean => getItemTypeById(id) === ELEMENT && getItemSubTypeById(id) === LINGBAO;

/** Whether the tip offers to use the item. */
export const checkItemShowUseNum = (item: ItemRecord): boolean =>
  checkItemInPackage(item) && (USABLE.includes(getItemTypeById(item[0])) || isListed(ItemShowUseNum, item[0]));

/** Whether the tip leads to where the item is needed. */
/** Nothing leads to a function that the game doesn't have; one that isn't open yet says from when on it is. */
export const checkItemShowGo = (item: ItemRecord): boolean =>
  checkItemInPackage(item) &&
  ActionOpenCfg.instance.getCfgById(ItemMaterialCfg.instance.getItemCfgById(item[0])?.funcId ?? 0) !== null;

export const checkItemRewardList = ([id]: ItemRecord): boolean => isListed(ItemReward, id);

export const getItemRewardCfg = (id: number): RowOf<"item_reward_show"> | null =>
  DataCfg.getCfgById("item_reward_show", id);

const LISTED = 1;
const PACKAGE = 2;

/** What is inside a box or gift. */
export function getItemRewardList(id: number): readonly (readonly [itemId: number, count: number])[] {
  // A row of type LISTED carries its rewards itself, one of type PACKAGE names a package by
  // dropId. No row, another type or an unknown package ends in the empty list, so callers can loop
  // without a check.
  const row = getItemRewardCfg(id);
  if (row?.type === LISTED) return row.itemRewardList;
  return (row?.type === PACKAGE && DataCfg.getCfgById("package", row.dropId)?.rewards) || [];
}

type CompImage = readonly [shows: boolean, picture: string, title: RowOf<"designation"> | null];

/** Whether the tip shows a picture, and which. */
export function checkShowCompImage([id]: ItemRecord): CompImage {
  // Without a linked id there is nothing to look up, so even a listed sub-type shows no picture.
  const linkedId = linkedIdOf(id);
  if (!isListed(ItemCompImage, id) || !linkedId) return [false, "", null];
  switch (getItemSubTypeById(id)) {
    case TITLE: {
      const title = DesignationCfg.instance.getCfgById(linkedId);
      return [true, title?.picture ? `resources/icon/designation/${title.picture}.png` : "", title];
    }
    case HEAD: {
      const head = HeadIconCfg.instance.getCfgById(linkedId);
      return [true, head ? `resources/icon/showinfo/${sexHeadIcon(head.src)}.png` : "", null];
    }
    // Only sub-type 89 gets here, as isListed has let no others through. It asks for a picture but
    // names no path, so callers must expect true together with an empty string.
    default:
      return [true, "", null];
  }
}

/**
 * Null for what isn't a material, for a material without a row, and for a sub-type that no source
 * is registered for.
 */
export function getItemTipModelInfo([id]: ItemRecord): TipModel | null {
  if (getItemTypeById(id) !== MATERIAL || !ItemMaterialCfg.instance.getItemCfgById(id)) return null;
  const model = tipModelOf(getItemSubTypeById(id), linkedIdOf(id), id);
  // Sources needn't fill in the item id. It is written into the very object that the source
  // returned, not into a copy.
  if (model) model.itemId = id;
  return model;
}

/**
 * An entity counts as one place though it is six characters long: "ab" filled to 4 gets two of
 * them. The lower bound of 0 matters because repeat throws on a negative count.
 */
export const fillStrWithNbsp = (text: string, length: number): string =>
  text + "&nbsp;".repeat(Math.max(0, length - text.length));

function baseAttributesOf(id: number): readonly AttrPair[] {
  const type = getItemTypeById(id);
  if (type === EQUIPMENT) return ItemEquipCfg.instance.getItemCfgById(id)?.attrs ?? [];
  if (type === BEAST_GEAR) return ItemBeastCfg.instance.getItemCfgById(id)?.attrs ?? [];
  if (type === GEM) return ItemStoneCfg.instance.getItemCfgById(id)?.attrs ?? [];
  if (type === RUNE) return RuneRefineCfg.instance.getCfgById(id)?.attrs ?? [];
  const subType = getItemSubTypeById(id);
  // From here on only materials, elements and the strengthening currency have attributes, all read
  // from the material table.
  if (type !== MATERIAL && type !== ELEMENT && !(type === CURRENCY && subType === STRENGTHENING_CURRENCY)) return [];
  const own = ItemMaterialCfg.instance.getItemCfgById(id)?.attrs ?? [];
  const linkedId = linkedIdOf(id);
  // Attributes in the item's own row win. Those of the linked title or head icon stand in only
  // when the row has none.
  if (own.length > 0 || linkedId <= 0) return own;
  if (subType === TITLE) return DesignationCfg.instance.getCfgById(linkedId)?.attrs ?? [];
  return subType === HEAD ? (HeadIconCfg.instance.getCfgById(linkedId)?.attr ?? []) : [];
}

/** The item's attributes as two columns of HTML. */
export function getBaseAtt(item: ItemRecord | null): readonly [hasAttributes: boolean, names: string, values: string] {
  const attrs = item ? baseAttributesOf(item[0]) : [];
  return attrs.length > 0 ? [true, ...getAttriStr(attrs)] : [false, "", ""];
}

/**
 * Both strings get their lines in the same pass, so a name and its value stand at the same height
 * in the two columns.
 */
export function getAttriStr(attrs: readonly AttrPair[]): [names: string, values: string] {
  let names = "";
  let values = "";
  for (const [i, [id, value]] of attrs.entries()) {
    const row = AttrItemCfg.instance.getCfgById(id);
    if (value <= 0 || !row) continue;
    const start = `${i > 0 ? "<br>" : ""}<span style='color:${getColorByQuality(row.quality)}'>`;
    names += `${start}${row.name}</span>`;
    // Shares are fractions: 0.125 becomes +12.50%. Other values are shortened by bigNumToString.
    values += `${start}+${row.isShare ? `${(value * 100).toFixed(2)}%` : bigNumToString(value)}</span>`;
  }
  return [names, values];
}

/** How strong an item makes; of equipment the whole piece or only what it is made of. */
export function getItemPower(item: ItemRecord, total = true): number {
  // The tip model is asked only when the item's own power isn't above 0. That can help materials
  // alone, since getItemTipModelInfo gives null for other types and the own value is then
  // returned.
  const own = ownPowerOf(item, total);
  return own > 0 ? own : (getItemTipModelInfo(item)?.power ?? own);
}

function ownPowerOf([id, , , detail]: ItemRecord, total: boolean): number {
  const params = ItemMaterialCfg.instance.getItemCfgById(id)?.params;
  switch (getItemTypeById(id)) {
    case MATERIAL:
      return params?.[1] ?? 0;
    case GEM:
      return ItemStoneCfg.instance.getItemCfgById(id)?.power[1] ?? 0;
    case EQUIPMENT:
      // A piece with a detail tells its own power, at place 7 for the whole or 6 for the base.
      // Without one, as for a reward that is only shown, the score in the table stands in.
      return detail?.[total ? TOTAL_POWER : BASE_POWER] ?? ItemEquipCfg.instance.getItemCfgById(id)?.score[0] ?? 0;
    // Elements have their power in the first param; materials have the linked id there and the
    // power second.
    case ELEMENT:
      return params?.[0] ?? 0;
    case BEAST_GEAR:
      return ItemBeastCfg.instance.getItemCfgById(id)?.fighting ?? 0;
    case CURRENCY:
      return getItemSubTypeById(id) === STRENGTHENING_CURRENCY ? (params?.[1] ?? 0) : 0;
    default:
      return 0;
  }
}
