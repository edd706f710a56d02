import { num, pairs, table } from "../table";

/** What the festivals' shops give for their own currencies. */
const t = table(
  "operation_exchange",
  { key: ["id"] },
  {
    id: num(),
    func: num(),
    templateId: num(),
    type: num(),
    item: pairs(),
    cost: pairs(),
    limit: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    operation_exchange: typeof t;
  }
}
