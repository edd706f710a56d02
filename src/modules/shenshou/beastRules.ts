import type { RowOf } from "../../../content/table";
import type { AttrPair } from "../../utils/attr/attributes";
import { calcAttr } from "../common/AttrUtil";
import { getStarById } from "../common/itemIds";
import { compareGear, getItemQualityById } from "../common/items";
import { DataCfg } from "../config/DataCfg";
import { ItemBeastCfg } from "../config/itemTables";
import type { BeastPart, BeastSlot } from "./messages";

/** The rules of the beasts, for client and server. */

export const BEAST_BAG = 9;
export const PARTS = [1, 2, 3, 4] as const;

type Beast = RowOf<"beast_group">;

/** Gear of a quality with at least so many stars. */
export type Need = readonly [quality: number, star: number];

export const beastOf = (beastId: number): Beast | null => DataCfg.getCfgById("beast_group", beastId);

export const strengthOf = (part: number, level: number): RowOf<"beast_strength"> | null =>
  DataCfg.getCfgByKeys("beast_strength", part, level);

/** The part where a piece belongs; 0 for what isn't gear. */
export const partOfGear = (itemId: number): number => ItemBeastCfg.instance.getItemCfgById(itemId)?.inlayNumber ?? 0;

const gradeOf = (itemId: number): Need => [getItemQualityById(itemId), getStarById(itemId)];

const compare = ([quality, star]: Need, [otherQuality, otherStar]: Need): number =>
  quality - otherQuality || star - otherStar;

/** The worn pieces as records of their ids. */
export const validPieces = (parts: readonly BeastPart[]): (readonly [itemId: number])[] =>
  parts.filter(([, itemId]) => itemId > 0).map(([, itemId]) => [itemId] as const);

/** What a beast asks for, the lowest first. The table writes one star more than it wants. */
export const needsOf = (beastId: number): Need[] =>
  (beastOf(beastId)?.needQuality ?? []).map(([quality, star]): Need => [quality, star - 1]).sort(compare);

/**
 * Whether worn gear lets a beast come. The weakest piece answers the lowest need, wherever it is worn; `failing` holds
 * the pieces that don't suffice with what would.
 */
export function testDeploy(beastId: number, parts: readonly BeastPart[]) {
  const pieces = validPieces(parts)
    .map(([itemId]) => itemId)
    .sort(compareGear);
  const needs = needsOf(beastId);
  const failing = needs.flatMap((need, i) => {
    const itemId = pieces[i];
    return itemId !== undefined && compare(gradeOf(itemId), need) < 0 ? [{ itemId, need }] : [];
  });
  return { passes: failing.length === 0 && pieces.length >= needs.length, failing };
}

/** The worn part that is strengthened next: the least strengthened one. */
export const weakestPart = (parts: readonly BeastPart[]): BeastPart | null =>
  parts
    .filter(([, itemId]) => itemId > 0)
    .reduce((weakest: BeastPart | null, part) => (weakest && weakest[2] <= part[2] ? weakest : part), null);

/** Those that awaken, in their order. */
export const awakeningOrder = (): Beast[] =>
  DataCfg.rows("beast_group")
    .filter(({ riseStage }) => riseStage > 0)
    .sort((a, b) => a.riseStage - b.riseStage);

export function nextAwakening(awakened: number, order: readonly Beast[] = awakeningOrder()): Beast | null {
  return order[order.findIndex(({ beastId }) => beastId === awakened) + 1] ?? null;
}

export const isAwake = ([, , beastId, , awakened]: BeastSlot): boolean => beastId > 0 && beastId <= awakened;

/** All that a slot gives. Gear counts while a beast stands there. */
export function slotAttrs(slot: BeastSlot): readonly AttrPair[] {
  const [id, parts, beastId] = slot;
  const beast = beastOf(beastId);
  if (!beast) return DataCfg.getCfgById("beast_position", id)?.attr ?? [];
  const ofParts = parts.flatMap(([part, itemId, level]) => [
    ...(ItemBeastCfg.instance.getItemCfgById(itemId)?.attrs ?? []),
    ...(strengthOf(part, level)?.attr ?? []),
  ]);
  return calcAttr([], [...beast.attr, ...ofParts, ...(isAwake(slot) ? beast.attr_rise : [])]);
}
