/*
 * Rows also answer by column number, so keep the gaps, such as 2 to 9.
 */
import { num, pairs, table } from "../table";

const t = table(
  "acupoint_refine",
  { key: ["type", "level"] },
  { type: num(0), level: num(1), cost: num(2), attrs: pairs(9), allOrder: num(11), order: num(12), bonus: pairs(13) },
);
export default t;

declare module "../table" {
  interface Tables {
    acupoint_refine: typeof t;
  }
}
