/*
 * Rewards for a payment of some money, with a count beside it, found by id.
 */
import { num, pairs, table } from "../table";

const t = table("merge_single_pay", { key: ["id"] }, { id: num(), money: num(), reward: pairs(), count: num() });
export default t;

declare module "../table" {
  interface Tables {
    merge_single_pay: typeof t;
  }
}
