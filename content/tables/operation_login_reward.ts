import { num, pairs, table } from "../table";

/** What the days of a festival bring to who logs in; from `vip` 2 on only to those of that level. */
const t = table(
  "operation_login_reward",
  { key: ["id"] },
  {
    id: num(),
    templateId: num(),
    day: num(),
    vip: num(),
    award: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    operation_login_reward: typeof t;
  }
}
