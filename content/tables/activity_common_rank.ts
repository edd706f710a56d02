import { num, table, text } from "../table";

/** Which ranking an activity shows, and what it calls the value. */
const t = table(
  "activity_common_rank",
  { key: ["funcId"] },
  {
    funcId: num(),
    rankType: num(),
    valueName: text(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    activity_common_rank: typeof t;
  }
}
