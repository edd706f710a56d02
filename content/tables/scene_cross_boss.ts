import { cell, ints, num, pairs, table } from "../table";

type Rewards = readonly (readonly [itemId: number, count: number])[];
/** Each with a number and the rewards for it. */
const tiers = cell<readonly (readonly [number, Rewards])[]>([]);

/** The bosses that players of several servers meet. */
const t = table(
  "scene_cross_boss",
  { key: ["mapId", "level"], shape: "list" },
  {
    mapId: num(0),
    level: num(1),
    occ: num(2),
    /** [lowest, highest], both included. */
    era: ints(3),
    /** By the damage that it takes. */
    damageRewards: tiers(5),
    joinRewards: pairs(6),
    killRewards: pairs(7),
    /** One entry for each rank. */
    rankRewards: tiers(8),
    rewards: pairs(9),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    scene_cross_boss: typeof t;
  }
}
