import type { Player } from "../game/Player";

/** Features that add to the attack for a while answer the share of it that they add now. */
export const boosts: ((person: Player) => number)[] = [];
