/** The game behind the bronze gate: whether so many have fallen there. */
export const qtmFacts = { hasKilled: (_count: number): boolean => false };
