import type { BossPlace } from "../dungeon/bossPlaces";

/** The six paths. */
export const sixkarmaFacts = {
  /** Whether they take a delivery now; says why when they don't. */
  canDeliver: (): boolean => false,
  /** The NPC that the player has chosen there. */
  chosenUnit: (): number => 0,
  /** Until when he may not come back, on the server's clock; set when he leaves. */
  cdTime: 0,
  /** Whether the unit belongs to them. */
  hasUnit: (_id: number): boolean => false,
  /** Where one of their bosses is met. */
  placeOfBoss: (_id: number): BossPlace | null => null,
  /** The bosses of all paths that are open to the player. */
  bosses: (): readonly number[] => [],
  /** What of the map isn't a boss and can be chosen: kinds of places to gather at, and NPCs. */
  placesHere: (): readonly number[] => [],
  /** The role gathers by itself, and this is the first of the places. */
  gathers: (_npcId: number): void => {},
  /** Sets out for a unit that is followed and lives; false when it isn't worth the way. */
  autoSixKarma: (_id: number): boolean => false,
};
