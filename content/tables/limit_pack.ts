import { num, pairs, table } from "../table";

const t = table(
  "limit_pack",
  { key: ["id"] },
  { id: num(0), list: pairs(2), priceA: num(4), priceB: num(7), cost: num(8), rechargeId: num(12), type: num(16) },
);
export default t;

declare module "../table" {
  interface Tables {
    limit_pack: typeof t;
  }
}
