/** The mirror's copy, and what belongs to its two editions: a server has the second one from its tenth day on. */
export const MIRROR_MAP = 2821;
export const MIRROR_SCENE = 46;
export const MIRROR_RANK = 67108864;
export const MIRROR_IRON = 11040901;

export const edition = {
  normal: { func: 81000, entrance: 2517, skills: 2515, ranking: 2513, zones: 2520, teams: 901227 },
  activity: { func: 81100, entrance: 25171, skills: 25151, ranking: 25131, zones: 25201, teams: 25202 },
} as const;
/** Its end time is that of the second edition. */
export const ACTIVITY_END = 81130;
export const [ALL_ZONES, SKILL_ALERT, IN_SCENE] = [901226, 2519, 2518];
