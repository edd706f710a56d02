import { cell, lists, num, pairs, table } from "../table";

/** Something to gather: [npc, 0, 0, 0, 0, how long it takes (ms), path node]. */
type Find = readonly number[];

/** What happens on the estate, by the level of its feng shui and the wheel of events. */
const t = table(
  "scene_homestead",
  { key: ["level", "wheel"] },
  {
    level: num(0),
    wheel: num(1),
    /** How long it stays, in ms. */
    duration: num(2),
    reward: pairs(3),
    /** Monsters that break in, by ware: [monster, how many, 0, 0, path node]. */
    raids: lists(4),
    /** Others that only rob, by ware: [monster, how many, path node]. */
    thefts: lists(5),
    herb: cell<Find>([])(6),
    treasure: cell<Find>([])(7),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    scene_homestead: typeof t;
  }
}
