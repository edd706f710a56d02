import { num, pairs, table } from "../table";

/** Single payments of one sum, `count` of them. */
const t = table(
  "operation_single_pay",
  { key: ["id"] },
  {
    id: num(),
    templateId: num(),
    money: num(),
    count: num(),
    award: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    operation_single_pay: typeof t;
  }
}
