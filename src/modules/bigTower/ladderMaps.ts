/** The maps of the copies that are climbed level by level. */
export const TOWER = 2011;
export const RUNE_TOWER = 2201;
export const PARTNER_TRIAL = 2211;
export const SKY_EYE = 2372;
export const TEN_DEMONS = 2431;
