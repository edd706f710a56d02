import { num, pairs, table, text } from "../table";

/** What the growth of the festival's pet brings. */
const t = table(
  "operation_pet_reward",
  { key: ["id"] },
  {
    id: num(),
    type: num(),
    condition: num(),
    reward: pairs(),
    describe: text(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    operation_pet_reward: typeof t;
  }
}
