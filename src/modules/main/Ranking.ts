import type { Dress } from "../widgets/dress";

/** What the best grade of a ranking brings. */
export interface RankingPrize {
  readonly rewards: readonly (readonly [itemId: number, count: number])[];
  readonly exteriorId: number;
  /** A picture stands on the ranking's entry, not the exterior itself. */
  readonly isPicture: boolean;
  readonly floats: boolean;
}

/** A ranking of the whole server that runs for some days, as the main screen and the ranked systems see it. */
export interface Ranking {
  /** What is ranked: 1 partners, 2 mounts, 3 divine weapons ...; 0 while nothing is. */
  readonly type: number;
  readonly isRunning: boolean;
  /** On the server's clock. */
  readonly end: number;
  /** "" while the first place is free. */
  readonly firstName: string;
  /** Its name, drawn. */
  readonly namePicture: string;
  readonly prize: RankingPrize | null;
  /** Who leads, where he himself is shown and not the prize. */
  readonly firstModel: Dress | null;
  /** Items that push the player up in it. */
  readonly pushItems: readonly number[];
  /** The player leads; somebody stands behind the first. */
  readonly isFirst: boolean;
  readonly hasSecond: boolean;
  /** How far the player is from the next place, as rich text; the second line may be "". Null when he needs nothing. */
  readonly gap: () => readonly [first: string, second: string] | null;
}

export const NO_RANKING: Ranking = {
  type: 0,
  isRunning: false,
  end: 0,
  firstName: "",
  namePicture: "",
  prize: null,
  firstModel: null,
  pushItems: [],
  isFirst: false,
  hasSecond: false,
  gap: () => null,
};
