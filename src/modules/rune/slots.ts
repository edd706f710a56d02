import { getStoneTypeById, runeBaseOf } from "../common/itemIds";
import { BlendCfg } from "../config/BlendCfg";
import { ItemRuneCfg } from "../config/ItemRuneCfg";

/** The rules of the places for runes, for client and server. */

export const RUNE_BAG = 5;
export const SLOTS = 11;
const LAST_COMMON = 9;
const FIRST_CORE = 90;
const LAYERS = 901301;

type Slots = ReadonlyMap<number, number>;

export const isCoreRune = (id: number): boolean => getStoneTypeById(id) >= FIRST_CORE;
export const isSpecialSlot = (slot: number): boolean => slot > LAST_COMMON;
export const unlockLayerOf = (id: number): number => ItemRuneCfg.instance.getCfgById(runeBaseOf(id))?.layer ?? 0;

/** Slots that the list leaves out never open. The list writes "[slot#layer]". */
export function layersOfSlots(tips: readonly string[]): Map<number, number> {
  return new Map(
    tips.map((tip) => {
      const [slot, layer] = tip.slice(1, -1).split("#").map(Number);
      return [slot ?? 0, layer ?? 0];
    }),
  );
}

export const slotTips = (): readonly string[] => BlendCfg.instance.getStringParam(LAYERS) ?? [];

export const isSlotOpen = (slot: number, finishedLayer: number): boolean =>
  finishedLayer >= (layersOfSlots(slotTips()).get(slot) ?? Number.POSITIVE_INFINITY);

/** Core runes have places of their own, and no kind lies in two places. What only serves to be resolved lies in none. */
export function suitsSlot(id: number, slot: number, slots: Slots): boolean {
  const type = getStoneTypeById(id);
  if (type === ItemRuneCfg.instance.resolveRuneSubTypeId || isCoreRune(id) !== isSpecialSlot(slot)) return false;
  return [...slots].every(([other, held]) => other === slot || held <= 0 || getStoneTypeById(held) !== type);
}
