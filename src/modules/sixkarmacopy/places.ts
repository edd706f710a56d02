/** The maps of the six paths, each one a way on which the dead go on. */
export const HUB = 6000;
export const LOCAL_MAP = 6001;
export const SOUTH_PALACE = 6002;
export const NORTH_PALACE = 6003;
export const SOUTH_PIT = 6004;
export const NORTH_TEMPLE = 6005;
/** These are open at certain hours, in several lines at once. */
export const TIMED_MAPS: readonly number[] = [SOUTH_PIT, NORTH_TEMPLE];
export const TIMED_SCENE = 23;

export const SCENE_TYPES = [67, 68, 69, 70] as const;

export { GATHERED, MONSTER } from "../bossMaps/unitTypes";
/** What besides units can be: who takes might. */
export const CHEERED = 3;
/** What NPCs do there. */
export const [GATHERING, CHEERING, GATE] = [11, 12, 13] as const;
/** The place where a sect takes might has its number and this. */
export const CHEER_AREAS = 20;

/** Global parameters. */
export const P = {
  might: 400001,
  cheerCost: 400002,
  cheerRewards: 400003,
  fatigue: 400004,
  boostCost: 400006,
  boostReward: 400007,
  cheers: 400016,
} as const;
