import { cell, ints, num, pairs, prizes, table } from "../table";

/** What the hunt of merged servers brings, by the luck that the player has. */
const t = table(
  "merge_xunbao",
  { key: ["id"] },
  {
    id: num(),
    /** [least luck, most luck] */
    grade: ints(),
    awardShow1: pairs(),
    awardShow2: pairs(),
    specialAward: pairs(),
    /** [item, count, how often it can be won; 0 for as often as anybody likes] */
    bigAward: cell<readonly (readonly [itemId: number, count: number, limit: number])[]>([])(),
    award: prizes(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    merge_xunbao: typeof t;
  }
}
