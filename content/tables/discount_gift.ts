import { num, pairs, table, text } from "../table";

/** Bundles that become cheaper the more of them are bought: a row for each level of the discount. */
const t = table(
  "discount_gift",
  { key: ["type", "id"], shape: "list" },
  {
    type: num(0),
    id: num(1),
    name: text(2),
    gifts: pairs(3),
    /** 9 is nine tenths of the price. */
    discount: num(4),
    /** The last purchase at this level. */
    lastCount: num(5),
    price: num(6),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    discount_gift: typeof t;
  }
}
