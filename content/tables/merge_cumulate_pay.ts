/*
 * Awards for sums of money, a row for each id; money is no key.
 */
import { num, pairs, table } from "../table";

const t = table("merge_cumulate_pay", { key: ["id"] }, { id: num(), money: num(), award: pairs() });
export default t;

declare module "../table" {
  interface Tables {
    merge_cumulate_pay: typeof t;
  }
}
