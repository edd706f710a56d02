import { num, pairs, table } from "../table";

/** What lies in the pools. */
const t = table(
  "draw_unit",
  { key: ["id"] },
  {
    id: num(0),
    pool: num(1),
    /** Among all of its pool. */
    weight: num(2),
    rewards: pairs(5),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    draw_unit: typeof t;
  }
}
