/*
 * Defines the pet_feed table, keyed by level, with experience, cost, skill and attributes.
 */
import { ints, num, pairs, table } from "../table";

const t = table(
  "pet_feed",
  { key: ["level"] },
  { level: num(0), exp: num(1), cost: ints(2), skill: ints(3), attrs: pairs(5) },
);
export default t;

/**
 * Merges the table into the shared Tables interface; typeof t follows the columns above, so a
 * changed column needs no second edit here.
 */
declare module "../table" {
  interface Tables {
    pet_feed: typeof t;
  }
}
