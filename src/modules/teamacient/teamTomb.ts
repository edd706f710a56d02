/** The map of the tower that a team climbs, and how teams name it as their goal. */
export const TEAM_TOMB = 2371;
