import { num, pairs, table } from "../table";

/** What the merit of a week brings. */
const t = table(
  "family_task_week",
  { key: ["id"] },
  {
    id: num(),
    expReq: num(),
    rewardItem: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    family_task_week: typeof t;
  }
}
