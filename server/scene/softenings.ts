import type { Player } from "../game/Player";

/** Features that soften the blows between players answer the share of the damage that doesn't arrive. */
export const softenings: ((struck: Player, by: Player) => number)[] = [];
