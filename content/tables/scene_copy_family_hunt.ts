import { num, pairs, table } from "../table";

/** What a guild hunts at each level of its hunt. */
const t = table(
  "scene_copy_family_hunt",
  {},
  {
    mapId: num(),
    level: num(),
    occ: num(),
    /** What a run brings. */
    award: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    scene_copy_family_hunt: typeof t;
  }
}
