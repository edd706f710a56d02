import { ints, num, pairs, table, text } from "../table";

/** `buyLimit[1]` is how often a pack can be bought. */
const t = table(
  "activity_common_pack",
  { key: ["funcId", "id"] },
  {
    funcId: num(),
    id: num(),
    name: text(),
    buyLimit: ints(),
    rechargeId: num(),
    costItem: pairs(),
    vip: num(6),
    award: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    activity_common_pack: typeof t;
  }
}
