import { num, pairs, table, text } from "../table";

/** Packs of a server's first week, on three pages. */
const t = table(
  "open_award",
  { key: ["id"] },
  {
    id: num(0),
    flag: num(1),
    tab: num(),
    name: text(),
    /** In ingots, or the product that it is in the store. */
    price: num(),
    rechargeId: num(),
    /** In percent. */
    rebate: num(),
    rewards: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    open_award: typeof t;
  }
}
