/** What client, server and rows know of the contest of the governors, and of the meeting that follows it. */

export const [PANEL_FUNC, BOSS_FUNC, COUNTDOWN, MEETING_FUNC] = [384, 385, 455, 901951] as const;

/** Parameters whose first number names the row of the hours, which is the scene type as well. */
export const [P_BOSS, P_DUEL] = [901901, 901902];
export const [BOSS_SCENE, DUEL_SCENE] = [40, 41];
export const [BOSS_MAP, DUEL_MAP] = [2511, 2512];

export const [FIELD_SCENE, FIGHT_SCENE] = [56, 57];
/** Where contestants gather, where they challenge the boss, and where they rob each other. */
export const [FIELD_MAP, CHALLENGE_MAP, ROBBERY_MAP] = [2501, 2502, 2503];
/** From this day of a server on its contestants meet those of all others. */
export const ALL_SERVERS_FROM = 3;
/** The boss's life is counted in thirds: each one that is gone multiplies the points. */
export const THIRDS = 3;
export const thirdsTaken = (share: number): number =>
  share <= 0 ? THIRDS : Math.min(THIRDS, Math.floor((1 - share) * THIRDS));
