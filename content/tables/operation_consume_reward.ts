import { num, pairs, table } from "../table";

/** Tiers of the ingots that are spent while a festival lasts. */
const t = table(
  "operation_consume_reward",
  { key: ["id"] },
  {
    id: num(),
    templateId: num(),
    money: num(),
    award: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    operation_consume_reward: typeof t;
  }
}
