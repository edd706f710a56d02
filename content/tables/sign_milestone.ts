import { num, pairs, table } from "../table";

/** What comes once so many days of a month are signed. */
const t = table("sign_milestone", { key: ["days"] }, { days: num(0), rewards: pairs(3), appRewards: pairs(7) });
export default t;

declare module "../table" {
  interface Tables {
    sign_milestone: typeof t;
  }
}
