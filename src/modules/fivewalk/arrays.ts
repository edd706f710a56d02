import { getStarById } from "../common/itemIds";
import { getItemQualityById } from "../common/items";
import { FiveElementsPositionCountCfg, FiveElementsPositionLevelCfg } from "../config/fiveElementsTables";
import type { ItemRecord } from "../player/messages";
import type { ArraySlot } from "./realm";

/** What fits into the places of an array, and what its next step costs. Client and server read it alike. */

export const ELEMENT_BAG = 10;
export const EYE = 0;
/** The row that says what the places of an array take. */
const RULES = 2;

type Worth = readonly [quality: number, star: number];
const NOTHING: Worth = [-1, -1];
const worthOf = (itemId: number): Worth => [getItemQualityById(itemId), getStarById(itemId)];
const compare = ([quality, star]: Worth, [otherQuality, otherStar]: Worth): number =>
  quality - otherQuality || star - otherStar;
/** 1 to 5. */
export const elementOf = (itemId: number): number => itemId % 10;

/** The eye takes good pieces of the array's own element, all other places any piece of the one that feeds it. */
export function fitsPlace(element: number, place: number, itemId: number): boolean {
  const rules = FiveElementsPositionCountCfg.instance.getCfg(element, RULES);
  if (!rules) return false;
  const [quality = 0, star = 0] = rules.eyeQuality;
  return place === EYE
    ? elementOf(itemId) === element && compare(worthOf(itemId), [quality, star]) >= 0
    : elementOf(itemId) === rules.need[0];
}

/** The best piece for each place where there is a better one; one piece serves one place. */
export function bestPieces(
  element: number,
  slots: readonly ArraySlot[],
  bag: readonly ItemRecord[],
): (readonly [place: number, uid: number])[] {
  const left = [...bag];
  return slots.flatMap(([place, itemId]) => {
    const counts = itemId > 0 && (place === EYE || fitsPlace(element, place, itemId));
    let best: ItemRecord | undefined;
    let worth = counts ? worthOf(itemId) : NOTHING;
    for (const piece of left) {
      if (!fitsPlace(element, place, piece[0]) || compare(worthOf(piece[0]), worth) <= 0) continue;
      best = piece;
      worth = worthOf(piece[0]);
    }
    if (!best) return [];
    left.splice(left.indexOf(best), 1);
    return [[place, best[2]] as const];
  });
}

interface Step {
  readonly places: readonly number[];
  readonly cost: readonly [itemId: number, count: number];
}

/** The places with the lowest level rise together. Null when none of them can. */
export function nextStep(element: number, slots: readonly ArraySlot[]): Step | null {
  const filled = slots.filter(([, itemId]) => itemId > 0);
  const lowest = Math.min(...filled.map(([, , level]) => level));
  const table = FiveElementsPositionLevelCfg.instance;
  const rising = filled.filter(([, , level]) => level === lowest && table.getCfg(element, level));
  const [itemId, each] = table.getCfg(element, lowest)?.cost[0] ?? [0, 0];
  return itemId > 0 && rising.length > 0
    ? { places: rising.map(([place]) => place), cost: [itemId, each * rising.length] }
    : null;
}
