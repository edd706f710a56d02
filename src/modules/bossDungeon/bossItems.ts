/** Opens a coffin at home when no free opening is left. */
export const COFFIN_CHARM = 18240001;
/** Gives back a fight in the holy domain. */
export const STAMINA_PILL = 18240002;
/** Gives one more fight against bosses of all servers. */
export const CROSS_BOSS_TICKET = 20730010;
