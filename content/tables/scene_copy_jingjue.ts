import { num, pairs, table } from "../table";

/** Who and what is worth a visit in the ancient cities. */
const t = table(
  "scene_copy_jingjue",
  { key: ["mapId", "level", "occ"], shape: "list" },
  {
    /** A monster, or an NPC. */
    occ: num(0),
    /** 1 a boss, 2 a crystal. */
    objType: num(1),
    mapId: num(2),
    /** The level of the map on which it stands. */
    level: num(3),
    /** In which it is shown. */
    order: num(4),
    areaId: num(5),
    tipsAward: pairs(6),
    /** What it is worth to the player's guild, and to himself. */
    familyPoint: num(7),
    activityPoint: num(8),
    /** 3: everybody on the map hears who has taken it. */
    costType: num(9),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    scene_copy_jingjue: typeof t;
  }
}
