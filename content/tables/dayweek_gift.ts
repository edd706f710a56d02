import { num, pairs, table, text } from "../table";

/** Packs that can be had anew each day or week. */
const t = table(
  "dayweek_gift",
  { key: ["id"] },
  {
    id: num(0),
    /** 1 a day, 2 a week. */
    cycle: num(1),
    /** What it is paid with; 0 is free. */
    costType: num(2),
    /** So many in a cycle. */
    limit: num(3),
    name: text(4),
    cost: num(5),
    /** The product, for those that are paid with money. */
    rechargeId: num(6),
    rewards: pairs(7),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    dayweek_gift: typeof t;
  }
}
