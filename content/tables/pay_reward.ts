import { num, pairs, table } from "../table";

/** What the wealth points of a day bring. */
const t = table("pay_reward", { key: ["grade"] }, { grade: num(0), need: num(1), rewards: pairs(2) });
export default t;

declare module "../table" {
  interface Tables {
    pay_reward: typeof t;
  }
}
