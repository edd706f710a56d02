import { num, pairs, table } from "../table";

/** What a draw costs in each round of a wheel. */
const t = table(
  "draw_turn",
  { key: ["turnId", "roundId"] },
  {
    turnId: num(),
    roundId: num(),
    costItem: pairs(),
    /** [[draws at once, percent of the price], ...] */
    drawDiscount: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    draw_turn: typeof t;
  }
}
