import { cell, num, pairs, table } from "../table";

const t = table(
  "scene_copy_nine",
  { key: ["mapId", "floor"] },
  {
    mapId: num(0),
    floor: num(1),
    score: num(3),
    rankRewards: cell<
      readonly (readonly [firstRank: number, rewards: readonly (readonly [itemId: number, count: number])[]])[]
    >([])(4),
    floorRewards: pairs(5),
    gatherMs: num(7),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    scene_copy_nine: typeof t;
  }
}
