/*
 * Keys pet_refine rows by type and level together; needLevel is a separate column outside the key.
 */
import { ints, num, pairs, table } from "../table";

const t = table(
  "pet_refine",
  { key: ["type", "level"] },
  { type: num(0), level: num(1), cost: ints(2), needLevel: num(4), attrs: pairs(5) },
);
export default t;

declare module "../table" {
  interface Tables {
    pet_refine: typeof t;
  }
}
