import { num, pairs, table } from "../table";

/** What the best wave of a week brings. */
const t = table("pomo_goal", { key: ["wave"], shape: "list" }, { wave: num(0), reward: pairs(1) });
export default t;

declare module "../table" {
  interface Tables {
    pomo_goal: typeof t;
  }
}
