/** Where duels are fought. */
export const ARENA_MAP = 2281;
export const ARENA_SCENE = 24;
/** Who has no rank yet stands behind the last one. */
export const UNRANKED = 10_001;

/** Global parameters. */
export const P = { coolDownPrice: 37002, refreshPrice: 37009, resultMs: 10303 } as const;
