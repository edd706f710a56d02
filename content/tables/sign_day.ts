import { num, pairs, table } from "../table";

/** What the days of a month bring who signs in, here and in the app. */
const t = table("sign_day", { key: ["day"] }, { day: num(0), rewards: pairs(2), appRewards: pairs(6) });
export default t;

declare module "../table" {
  interface Tables {
    sign_day: typeof t;
  }
}
