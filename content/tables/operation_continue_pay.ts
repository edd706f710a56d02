import { num, pairs, table } from "../table";

/** So many days with payments of at least `money`, by grade. */
const t = table(
  "operation_continue_pay",
  { key: ["id"] },
  {
    id: num(),
    templateId: num(),
    grade: num(),
    day: num(),
    money: num(),
    award: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    operation_continue_pay: typeof t;
  }
}
