import { num, pairs, table } from "../table";

/** What the first payment of a day brings. */
const t = table(
  "operation_fitst_day_pay",
  { key: ["id"] },
  {
    id: num(),
    award: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    operation_fitst_day_pay: typeof t;
  }
}
