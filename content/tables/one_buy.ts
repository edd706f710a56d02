import { num, pairs, table } from "../table";

/** Small packs for next to nothing, new ones each day. */
const t = table(
  "one_buy",
  { key: ["id"] },
  { id: num(0), rechargeId: num(1), rewards: pairs(2), originPrice: num(4), svip: num(9), funcId: num(12) },
);
export default t;

declare module "../table" {
  interface Tables {
    one_buy: typeof t;
  }
}
