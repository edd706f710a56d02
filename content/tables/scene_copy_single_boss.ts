import { num, pairs, table } from "../table";

/** Bosses that everybody meets alone; the level of the copy is the row's place, from 1. */
const t = table(
  "scene_copy_single_boss",
  { shape: "list" },
  {
    mapId: num(),
    occ: num(),
    era: num(4),
    needLevel: num(5),
    rewards: pairs(6),
    needsMonthPass: num(8),
    /** 1 for those of the story, which have a page of their own. */
    isStory: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    scene_copy_single_boss: typeof t;
  }
}
