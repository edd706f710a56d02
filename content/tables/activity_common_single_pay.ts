/*
 * The cells have no column numbers, so rows answer by field name alone.
 */
import { num, pairs, table, text } from "../table";

const t = table(
  "activity_common_single_pay",
  { key: ["funcId", "id"] },
  { funcId: num(), id: num(), money: num(), count: num(), des: text(), award: pairs() },
);
export default t;

declare module "../table" {
  interface Tables {
    activity_common_single_pay: typeof t;
  }
}
