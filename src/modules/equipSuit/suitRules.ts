import type { RowOf } from "../../../content/table";
import { getPartById, getStageById, getStarById, qualityDigitOf } from "../common/itemIds";

/** The parts of the body that a suit covers. */
export const SUIT_PARTS = [1, 2, 3, 4, 5, 6, 7, 8] as const;

/** Whether a worn piece is good enough for a part of the suit. */
export function fitsSuit(suit: Pick<RowOf<"equip_suit">, "grade"> | null, part: number, itemId: number): boolean {
  const [stage = 0, quality = 0, star = 0] = suit?.grade ?? [];
  return (
    suit !== null &&
    getPartById(itemId) === part &&
    getStageById(itemId) >= stage &&
    qualityDigitOf(itemId) >= quality &&
    getStarById(itemId) >= star
  );
}

/** The attributes that so many lit parts give: those of the last count that is reached. */
export function tierAt(tiers: RowOf<"equip_suit">["attrTiers"], lit: number): number {
  return tiers.findLastIndex(([count = 0]) => count <= lit);
}

export function attrsOfTier([, ...numbers]: readonly number[]): (readonly [attrId: number, value: number])[] {
  return numbers.flatMap((attrId, i) => (i % 2 === 0 ? [[attrId, numbers[i + 1] ?? 0] as const] : []));
}
