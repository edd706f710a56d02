import type { BossPlace } from "../dungeon/bossPlaces";
import type { BossRow } from "../dungeon/messages";

/** Maps of bosses and places to gather at that belong together, as the rest of the game asks for them. */
export interface BossMaps {
  /** Until when the player may not come back, on the server's clock; set when he leaves. */
  cdTime: number;
  /** Whether the unit, a boss or a place to gather at, belongs to them. */
  hasUnit(id: number): boolean;
  /** Where one of their bosses is met. */
  placeOfBoss(id: number): BossPlace | null;
  /** Whether the unit still brings the player something today. */
  hasTimes(id: number): boolean;
  /** The bosses of all maps that are open to the player. */
  bosses(): readonly number[];
  /** What of the map isn't a boss and can be chosen: kinds of places to gather at, and NPCs. */
  placesHere(): readonly number[];
  /** The role gathers by itself, and this is the first of the places. */
  gathers(npcId: number): void;
  /** Sets out for a unit that is followed and lives; false when it isn't worth the way. */
  setOut(id: number): boolean;
  /** Shows the unit in the window that leads to it. */
  show(id: number): void;
  /** A place where something was to be gathered is empty now. */
  onNpcDie(row: BossRow): void;
}

/** What they answer until their feature is there. */
export const noBossMaps = (): BossMaps => ({
  cdTime: 0,
  hasUnit: () => false,
  placeOfBoss: () => null,
  hasTimes: () => true,
  bosses: () => [],
  placesHere: () => [],
  gathers: () => {},
  setOut: () => false,
  show: () => {},
  onNpcDie: () => {},
});
