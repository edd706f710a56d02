import { ints, num, pairs, table } from "../table";

/** The stars of the halo. A row's items lead to the next one: [item id, count for an attempt, blessing of an attempt]. */
const t = table(
  "guanghuan_rank",
  { key: ["star"] },
  { star: num(0), expValue: num(1), items: ints(2), attrs: pairs(3), showId: num(4), skill: ints(5) },
);
export default t;

declare module "../table" {
  interface Tables {
    guanghuan_rank: typeof t;
  }
}
