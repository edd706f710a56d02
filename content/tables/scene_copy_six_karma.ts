import { num, pairs, table } from "../table";

/** Who and what is worth a visit on the six paths. */
const t = table(
  "scene_copy_six_karma",
  { key: ["mapId", "level", "occ"], shape: "list" },
  {
    /** A monster, or an NPC. */
    occ: num(0),
    /** 1 a monster, 2 a place to gather at, 3 one that takes might, 4 another NPC. */
    objType: num(1),
    mapId: num(2),
    /** The level of the map on which it stands. */
    level: num(3),
    /** 1 to 6 for the sects, 21 to 26 for the places that take might for them. */
    areaId: num(4),
    /** The might that it gives. */
    powerPoint: num(5),
    /** What everybody gets who has helped. */
    rewards: pairs(),
    /** What who has done most damage gets besides. */
    firstReward: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    scene_copy_six_karma: typeof t;
  }
}
