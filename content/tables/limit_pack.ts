import { num, pairs, table, text } from "../table";

/** Packs that are on sale for a while after a function has opened. */
const t = table(
  "limit_pack",
  { key: ["id"] },
  {
    id: num(0),
    list: pairs(2),
    /** The price is one or the other, by whether there is a list. */
    priceA: num(4),
    priceB: num(7),
    /** In ingots; 0 is free. */
    cost: num(8),
    rechargeId: num(12),
    type: num(16),
    name: text(),
    rewards: pairs(),
    /** The function that brings it. */
    funcId: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    limit_pack: typeof t;
  }
}
