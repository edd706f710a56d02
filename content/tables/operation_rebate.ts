import { num, pairs, table } from "../table";

/** Rewards for how often the player has drawn, by the kind of draw. */
const t = table(
  "operation_rebate",
  { key: ["id"] },
  {
    id: num(),
    templateId: num(),
    type: num(),
    condition: num(),
    award: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    operation_rebate: typeof t;
  }
}
