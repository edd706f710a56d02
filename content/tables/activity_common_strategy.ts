/*
 * `funcId` alone is the key, so a function has one row, with one picture and reward list.
 */
import { names, num, pairs, table, text } from "../table";

const t = table(
  "activity_common_strategy",
  { key: ["funcId"] },
  { funcId: num(), mainFuncId: num(), picture: names(text(), ["activitycommon/$", 720, 640]), reward: pairs() },
);
export default t;

declare module "../table" {
  interface Tables {
    activity_common_strategy: typeof t;
  }
}
