/** Until this level a role lives by its level and what it has found. Then its systems outgrow all else. */
const GROWN_UP = 14;

/** How far the systems of a role have grown at a level. What it fights with follows this. */
const grownAt = (level: number): number => Math.max(0, level ** 2 - GROWN_UP ** 2);

/**
 * The power of a player who follows the main road and spends most of what it brings. Who makes the best of everything
 * has 33,000 at level 30, 85,000 at level 51 and 154,000 at level 70.
 */
export const powerAt = (level: number): number => Math.round(400 + 120 * level + 24 * grownAt(level));

/** What a boss has to have on top to be a match for him: half a minute's blows, and blows that matter. */
export const matchAt = (level: number) => ({ life: 100 * grownAt(level), attack: grownAt(level) });

/**
 * How much more a boss stands that is there for all. Alone and as strong as it is one fights it for a minute and a half;
 * who is half as strong needs others.
 */
export const SHARED = 2.5;
