import type { AttrPair } from "../../utils/attr/attributes";

/** What an appearance, a companion or the like tells of itself in the tip of the item that unlocks it. */
export interface TipModel {
  readonly attrs: readonly AttrPair[];
  readonly showId: number;
  readonly power: number;
  readonly shenjia: number;
  /** The kind of growth, as its function id. */
  readonly type: number;
  readonly isActive: boolean;
  readonly starLv: number;
  itemId: number;
}

type Source = (linkedId: number, itemId: number) => TipModel | null;

const sources = new Map<number, Source>();

/** The feature behind materials of a sub-type tells what they unlock. */
export function registerTipModel(subType: number, source: Source): void {
  sources.set(subType, source);
}

export const tipModelOf = (subType: number, linkedId: number, itemId: number): TipModel | null =>
  sources.get(subType)?.(linkedId, itemId) ?? null;
