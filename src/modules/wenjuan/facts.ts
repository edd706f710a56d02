/** Questions that the player can answer for a reward. */
export const wenjuanFacts = { hasWenjuan: (): boolean => false };
