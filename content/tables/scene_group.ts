import { ints, num, pairs, table, text } from "../table";

/** Maps that lie side by side in one world. */
const t = table(
  "scene_group",
  { key: ["mapId"] },
  {
    mapId: num(),
    groupId: num(),
    /** Pixels in the world of the group. */
    offsetX: num(),
    offsetY: num(),
    /** Who the client puts on the map. */
    npc: ints(),
    /** Who unlocks the map; 0 when it is open from the start. */
    unlockNpc: num(),
    costItem: pairs(),
    unlockTxt: text(),
    /** The tomb level that comes first. */
    copyLevel: num(),
    neighbours: ints(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    scene_group: typeof t;
  }
}
