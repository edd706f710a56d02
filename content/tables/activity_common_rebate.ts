/*
 * Rows are told apart by `funcId` and `id` together, so functions can reuse ids.
 */
import { num, pairs, table, text } from "../table";

const t = table(
  "activity_common_rebate",
  { key: ["funcId", "id"] },
  { funcId: num(), id: num(), num: num(), des: text(), reward: pairs(), jump: num() },
);
export default t;

declare module "../table" {
  interface Tables {
    activity_common_rebate: typeof t;
  }
}
