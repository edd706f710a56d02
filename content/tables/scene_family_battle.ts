import { ints, num, table } from "../table";

/** What stands where in the matches of the guild league. */
const t = table(
  "scene_family_battle",
  {},
  {
    mapId: num(),
    level: num(),
    areaId: num(),
    /** The stronghold itself; 0 where there is none. */
    npcBase: num(),
    npcBasePos: ints(),
    /** The box that comes up there. */
    npcBox: num(),
    npcBoxPos: ints(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    scene_family_battle: typeof t;
  }
}
