import { ints, num, pairs, table } from "../table";

/** How the looks of the ring are refined, in three ways each. */
const t = table(
  "marriage_ring_refine",
  { key: ["showId", "type", "level"], shape: "list" },
  {
    showId: num(),
    /** 1 to 3. */
    type: num(),
    level: num(),
    /** [item id, count] of one use. */
    items: ints(),
    /** All blessing that it takes to reach this level. */
    blessing: num(),
    /** The level of the ring from which on it can be refined further. */
    ringLevel: num(),
    /** What each point of blessing gives. */
    attrs: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    marriage_ring_refine: typeof t;
  }
}
