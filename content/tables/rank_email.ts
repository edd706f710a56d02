import { ints, num, pairs, table } from "../table";

/** What the places of rankings bring by mail. */
const t = table(
  "rank_email",
  { shape: "list" },
  {
    rankType: num(0),
    /** [first, last]; the last row of a type is open to all behind it. */
    rankRange: ints(1),
    /** The value that it takes to be listed at all. */
    rankCondition: num(2),
    rewards: pairs(3),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    rank_email: typeof t;
  }
}
