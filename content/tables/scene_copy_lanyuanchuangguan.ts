/*
 * Declares a table keyed by level alone and merges its inferred type into Tables, so a column
 * changed here changes the type seen there too.
 */
import { num, pairs, table, text } from "../table";

/** The levels of the tomb. */
const t = table(
  "scene_copy_lanyuanchuangguan",
  { key: ["level"] },
  {
    mapId: num(0),
    level: num(1),
    waves: num(3),
    rewards: pairs(4),
    bigReward: pairs(5),
    chapter: num(7),
    chapterName: text(8),
    chapterReward: pairs(10),
    chapterMap: text(12),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    scene_copy_lanyuanchuangguan: typeof t;
  }
}
