import { num, pairs, table } from "../table";

/** What a week's floors bring: type 1 for all together, 2 for those of a single run. */
const t = table("acient_goal", { key: ["type", "condition"] }, { type: num(0), condition: num(1), reward: pairs(2) });
export default t;

declare module "../table" {
  interface Tables {
    acient_goal: typeof t;
  }
}
