import { ints, num, pairs, table, text } from "../table";

/** What can be drawn from, and for how much. */
const t = table(
  "draw_pool",
  { key: ["id"] },
  {
    id: num(0),
    /** What one draw costs: one of these. */
    price: pairs(2),
    /** [[draws at once, percent of the price], ...] */
    discounts: pairs(5),
    name: text(6),
    icon: text(7),
    /** Units that the choice of the pool shows. */
    units: ints(8),
    /** The function whose page draws from it; 0 for pools that other features show. */
    funcId: num(9),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    draw_pool: typeof t;
  }
}
