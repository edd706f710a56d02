/*
 * Holds rewards by score without a declared key, so `grade` alone promises no unique row.
 */
import { ints, num, pairs, table } from "../table";

const t = table("duobao_reward", {}, { grade: num(0), when: ints(1), score: num(3), rewards: pairs(4) });
export default t;

declare module "../table" {
  interface Tables {
    duobao_reward: typeof t;
  }
}
