/** The ancient cities: the functions that open them, their maps, scene types and rules. */
export interface City {
  readonly funcId: number;
  readonly mapId: number;
  readonly sceneType: number;
  readonly rule: number;
}
export const cities: readonly City[] = [0, 1, 2, 3].map((i) => ({
  funcId: 90010 + 10 * i,
  mapId: 3000 + i,
  sceneType: 52 + i,
  rule: 20905 + i,
}));

/** The first one, where everybody may fight as often as he likes, and the last, which opens a few times a day. */
export const [LOCAL_CITY, OUTER_CITY, INNER_CITY, OTHER_WORLD] = [90010, 90020, 90030, 90040] as const;
export const LOCAL_MAP = 3000;
export const OTHER_WORLD_SCENE = 55;

export { GATHERED as CRYSTAL, MONSTER as BOSS } from "../bossMaps/unitTypes";
/** What crystals are to NPCs: the usual ones, and those of the dragon. */
export const [CRYSTALS, DRAGON_CRYSTALS] = [7, 8] as const;

export const GUILD_RANKS = 8611010;
export const ACTIVITY_POINTS = 96542001;

/** Global parameters. */
export const P = {
  openings: 150001,
  openEnergy: 150004,
  gatherEnergy: 150005,
  openMs: 150006,
  scoreHours: 150007,
  allowances: 150009,
  bigReward: 150019,
  weekEnd: 99007,
} as const;
