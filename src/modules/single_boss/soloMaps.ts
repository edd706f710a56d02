/** The maps on which one meets them. */
export const PERSONAL_BOSSES = 2131;
export const STORY_BOSSES = 2132;

/** From this level on all of them can be swept at once. */
export const SWEEPING_SVIP = 2;
