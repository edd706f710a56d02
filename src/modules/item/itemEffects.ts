/*
 * Finds the clip and badges that a slot shows beside an item's icon. The item type picks a reader
 * for the right table; types without one, and ids that their reader doesn't find, go to the
 * material table and at last to NONE, so callers never get null.
 */
import { getItemTypeById, runeBaseOf } from "../common/itemIds";
import { ItemRuneCfg } from "../config/ItemRuneCfg";
import { ItemBeastCfg, ItemEquipCfg, ItemMaterialCfg, ItemStoneCfg } from "../config/itemTables";

export interface ItemEffect {
  readonly clipId: number;
  /** 0: below the icon. */
  readonly layer: number;
  readonly badges: string;
}

const effectsOf: Readonly<Record<number, (id: number) => ItemEffect | null>> = {
  4: (id) => of(ItemStoneCfg.instance.getItemCfgById(id)),
  5: (id) => of(ItemEquipCfg.instance.getItemCfgById(id)),
  7: (id) => of(ItemRuneCfg.instance.getCfgById(runeBaseOf(id))),
  // The beast table names these columns differently, so its row can't go through the shared
  // helper.
  8: (id) => {
    const row = ItemBeastCfg.instance.getItemCfgById(id);
    return row && { clipId: row.customClipId, layer: row.layerNum, badges: row.itemDisplay };
  },
};

/** What an item's slot shows beside its icon. */
export const shownEffectOf = (id: number): ItemEffect =>
  (effectsOf[getItemTypeById(id)]?.(id) ?? of(ItemMaterialCfg.instance.getItemCfgById(id))) || NONE;

const NONE: ItemEffect = { clipId: 0, layer: 0, badges: "" };

const of = (
  row: { readonly clipId: number; readonly clipLayer: number; readonly badges?: string } | null,
): ItemEffect | null => row && { clipId: row.clipId, layer: row.clipLayer, badges: row.badges ?? "" };
