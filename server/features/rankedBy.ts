import type { Player } from "../game/Player";

/** What each ranking ranks players by; features add theirs. Who has 0 isn't listed. */
export const rankings = new Map<number, (player: Player) => number>();

/** What some of them tell of a player besides. */
export const seconds = new Map<number, (player: Player) => number>();
