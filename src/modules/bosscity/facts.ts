import type { BossRow } from "../dungeon/messages";

/** The ancient boss city. */
export const bossCityFacts = {
  /** Until when the player may not come back, on the server's clock; set when he leaves. */
  cdTime: 0,
  /** Whether the unit, a boss or a place to gather at, belongs to it. */
  hasUnit: (_id: number): boolean => false,
  /** The bosses of all cities that are open to the player. */
  bosses: (): readonly number[] => [],
  checkHasTimeByOccId: (_id: number): boolean => false,
  /** Sets out for a unit that is followed and lives; false when it isn't worth the way. */
  autoBossCity: (_id: number): boolean => false,
  onNpcDie: (_row: BossRow): void => {},
};
