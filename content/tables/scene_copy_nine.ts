import { cell, num, pairs, table } from "../table";

type Tiers = readonly (readonly [firstRank: number, rewards: readonly (readonly [itemId: number, count: number])[]])[];

const t = table(
  "scene_copy_nine",
  { key: ["mapId", "floor"] },
  {
    mapId: num(0),
    floor: num(1),
    score: num(3),
    /** What the places on the top floor bring, and what the end brings on each floor. */
    rankRewards: cell<Tiers>([])(4),
    floorRewards: cell<Tiers>([])(5),
    gatherMs: num(7),
    /** What lies in the chest on top. */
    chest: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    scene_copy_nine: typeof t;
  }
}
