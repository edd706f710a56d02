import { names, num, pairs, table, text } from "../table";

/** The floors of the great tower. */
const t = table(
  "scene_copy_dahuang",
  { key: ["level"], shape: "list" },
  {
    mapId: num(0),
    level: num(1),
    rewards: pairs(3),
    floorReward: pairs(4),
    bigReward: pairs(5),
    /** The power of players for whom the floor is made. */
    recommended: num(6),
    /** The name of what waits there, as a picture. */
    rewardTitle: names(text(7), ["assets/icon/ui/tianguan/$", 150, 40]),
    /** Whoever is stronger needs no fight. */
    crushAt: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    scene_copy_dahuang: typeof t;
  }
}
