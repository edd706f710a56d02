import { num, pairs, table } from "../table";

/** What the days bring on which a player comes, by the window that gives it. */
const t = table("day_gift", { key: ["id"] }, { id: num(0), kind: num(1), day: num(2), reward: pairs(3) });
export default t;

declare module "../table" {
  interface Tables {
    day_gift: typeof t;
  }
}
