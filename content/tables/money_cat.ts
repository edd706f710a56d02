import { num, pairs, table } from "../table";

/** What the lucky cat brings with each level of rebirth. */
const t = table("money_cat", { key: ["era"] }, { era: num(0), rewards: pairs(1) });
export default t;

declare module "../table" {
  interface Tables {
    money_cat: typeof t;
  }
}
