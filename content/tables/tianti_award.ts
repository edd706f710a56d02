import { ints, num, pairs, table } from "../table";

/** What the ladder pays for places at the end of a season, and for taking part each day. */
const t = table(
  "tianti_award",
  { key: ["id"] },
  {
    id: num(0),
    /** The places [from, to]. */
    range: ints(2),
    rankRewards: pairs(3),
    joins: num(4),
    joinRewards: pairs(5),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    tianti_award: typeof t;
  }
}
