import { num, pairs, table, text } from "../table";

/** Packs of a festival: without a price they are free. */
const t = table(
  "operation_gift",
  { key: ["id"] },
  {
    id: num(),
    templateId: num(),
    name: text(),
    limitBuy: num(),
    svipLimit: num(),
    cost: pairs(),
    award: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    operation_gift: typeof t;
  }
}
