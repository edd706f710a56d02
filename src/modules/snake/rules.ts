/** The ranking by which places in the mine are rewarded. */
export const PLAYER_RANKS = 48;
/** What crystals become once the contest is over. */
export const CRYSTAL = 18641807;
