/*
 * Declares rows under a packed id: stage 3, layer 7 is 307, so layers must stay below 100 to keep
 * stages apart.
 */
import { num, pairs, table } from "../table";

/** Stage × 100 + layer. */
const t = table(
  "lilian_rise",
  { key: ["id"] },
  { id: num(0), points: num(1), rewards: pairs(2), attack: num(3), hp: num(4), defence: num(5) },
);
export default t;

declare module "../table" {
  interface Tables {
    lilian_rise: typeof t;
  }
}
