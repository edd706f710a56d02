import { ints, lists, num, pairs, table } from "../table";

/** Treasure hunts, by their types. */
const t = table(
  "treasure",
  { key: ["type"] },
  {
    type: num(0),
    /** What one, ten and fifty draws cost. */
    costs: pairs(1),
    /** So many draws fill the bar: the last of them finds something of the best. */
    maxBlessing: num(2),
    /** What the very first draw of a grade brings; [] for nothing. */
    firstRewards: lists(3),
    best: ints(4),
    /** Three lines of what can be found. */
    shown: lists(5),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    treasure: typeof t;
  }
}
