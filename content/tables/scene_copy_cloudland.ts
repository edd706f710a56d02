/*
 * Takes mapId, level and occ together to name a row; era stays outside the key.
 */
import { num, pairs, table } from "../table";

const t = table(
  "scene_copy_cloudland",
  { key: ["mapId", "level", "occ"] },
  { mapId: num(0), level: num(1), era: num(2), occ: num(4), rewards: pairs(7) },
);
export default t;

declare module "../table" {
  interface Tables {
    scene_copy_cloudland: typeof t;
  }
}
