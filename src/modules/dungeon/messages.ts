import { reply } from "../../net/message";

/** How a copy has ended, and what it brought. */
export const copyEnded =
  reply<readonly [hasWon: boolean, rewards: readonly (readonly [id: number, count: number])[]]>(16818316);
export const entryRefused = reply<readonly [code: number]>(16818317);
/** [moment at which the fight is over, on the server's clock] */
export const fightBegins = reply<readonly [end: number]>(16818318);

/** What one unit has done in a fight. */
export type UnitStatistics = readonly [headIcon: number, occ: number, damage: number];
/** What the player's own units have done; comes before the end of the copy. */
export const ownStatistics =
  reply<readonly [role: UnitStatistics, partners: readonly UnitStatistics[], pet: UnitStatistics | null]>(16818319);
