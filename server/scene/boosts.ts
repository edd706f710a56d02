import type { Player } from "../game/Player";

/** Features that add to the attack for a while answer the share of it that they add now. */
export const boosts: ((person: Player) => number)[] = [];

/** The same for the life that they have. */
export const lifeBoosts: ((person: Player) => number)[] = [];
