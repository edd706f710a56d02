import { getItemTypeById } from "../common/itemIds";
import { getItemQualityById } from "../common/items";
import { ItemEquipCfg } from "../config/itemTables";
import type { ItemRecord } from "../player/messages";

type Order = (a: ItemRecord, b: ItemRecord) => number;

const byQuality: Order = ([a], [b]) => getItemQualityById(b) - getItemQualityById(a) || b - a;

const strengthOf = (id: number): number => ItemEquipCfg.instance.getItemCfgById(id)?.order ?? 0;
const byStrength: Order = ([a], [b]) => strengthOf(b) - strengthOf(a) || b - a;

/** What can be used comes first. */
const rankOf = (id: number): number => {
  const type = getItemTypeById(id);
  return type === 2 ? -2 : type === 3 ? -1 : type;
};
const byUse: Order = (a, b) => rankOf(a[0]) - rankOf(b[0]) || byQuality(a, b);

export interface BagTab {
  readonly bagId: number;
  readonly order: Order;
  /** Its things can be forged and dissolved; then the page of the dissolving window. */
  readonly resolvePage?: number;
  /** Where it stands among all tabs. */
  readonly place: number;
}

/** The tabs of the bag screen by their selection index. */
export const bagTabs: readonly BagTab[] = [
  { bagId: 0, order: byUse, place: 0 },
  { bagId: 1, order: byStrength, resolvePage: 2, place: 2 },
  { bagId: 2, order: byQuality, place: 6 },
  { bagId: 8, order: byUse, place: 1 },
  { bagId: 9, order: byQuality, resolvePage: 3, place: 3 },
  { bagId: 10, order: byUse, resolvePage: 4, place: 4 },
  { bagId: 11, order: byUse, resolvePage: 5, place: 5 },
];
