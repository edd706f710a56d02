import { num, pairs, table } from "../table";

/** Tiers of what is paid within a day. */
const t = table(
  "operation_day_pay",
  { key: ["id"] },
  {
    id: num(),
    templateId: num(),
    func: num(),
    money: num(),
    award: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    operation_day_pay: typeof t;
  }
}
