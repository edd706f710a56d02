import { cell, lists, num, table } from "../table";

/** 0 to 15 SVIP, from 50 the free VIP, from 100 cards. */
const t = table(
  "privilege",
  { key: ["level"] },
  {
    level: num(0),
    nodes: lists(1),
    costs: cell<readonly (readonly [type: number, prices: readonly (readonly [itemId: number, price: number])[]])[]>(
      [],
    )(2),
    /** What must have been paid, in ingots, for the next level. */
    need: num(3),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    privilege: typeof t;
  }
}
