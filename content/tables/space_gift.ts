import { num, pairs, table, text } from "../table";

/** What draws for spirits and payments unlock while their event lasts. */
const t = table(
  "space_gift",
  { key: ["id"] },
  {
    id: num(0),
    /** 1 treasures, 2 packs, 3 gifts, 4 for all payments. */
    type: num(1),
    /** The product that brings it; 0 if it is claimed. */
    rechargeId: num(2),
    price: pairs(3),
    /** How many draws it needs, or how many yuan. */
    need: num(4),
    text: text(5),
    rewards: pairs(6),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    space_gift: typeof t;
  }
}
