/** The names of the ranks from the first to the tenth. */
const NAMES = "一二三四五六七八九十";
const STARS = 10;

/** The place of a star's rank: stars 1 to 10 are the first one, star 0 comes before it. */
export const rankOf = (star: number): number => Math.ceil(star / STARS) - 1;

/** How many of the ten stars a star lights in its rank. */
export const starsInRank = (star: number): number => (star > 0 ? ((star - 1) % STARS) + 1 : 0);

export const rankTitle = (rank: number): string => `${NAMES[rank] ?? ""}阶`;

export const rankName = (star: number): string => `${rankTitle(rankOf(star))}${starsInRank(star)}星`;
