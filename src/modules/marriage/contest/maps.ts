/** Where couples meet others in a friendly fight, and where they face the bosses of their trials. */
export const SPARRING_MAP = 2441;
export const TRIAL_MAP = 2442;
/** The ranking of couples by what they have won in sparring this week. */
export const COUPLE_RANKS = 484;
/** The types of these maps. */
export const SPARRING_SCENE = 38;
export const TRIAL_SCENE = 90;
