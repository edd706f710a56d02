import { ints, num, pairs, table } from "../table";

/** The stars of the spirit pet. A row's cost leads to the next star: [item id, count for a press, blessing of an item]. */
const t = table(
  "pet_rank",
  { key: ["star"] },
  { star: num(0), blessing: num(1), cost: ints(2), skill: ints(4), attrs: pairs(6), showId: num() },
);
export default t;

declare module "../table" {
  interface Tables {
    pet_rank: typeof t;
  }
}
