import { num, pairs, table } from "../table";

/** The flash sale beside each type of the ranking by points. */
const t = table(
  "rush_buy_fs",
  { key: ["type"] },
  {
    type: num(0),
    price: num(1),
    /** So many are said to be there. */
    stock: num(2),
    /** So many for each player. */
    count: num(3),
    rewards: pairs(5),
    titlePicture: num(6),
    discount: num(7),
    /** What it cost before. */
    oldPrice: num(8),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    rush_buy_fs: typeof t;
  }
}
