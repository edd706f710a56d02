import { num, pairs, table } from "../table";

/** What the points of the jackpot wheel bring. */
const t = table("jz_duobao_reward", { key: ["grade"] }, { grade: num(0), need: num(2), rewards: pairs(3) });
export default t;

declare module "../table" {
  interface Tables {
    jz_duobao_reward: typeof t;
  }
}
