import { ints, num, pairs, table, texts } from "../table";

/** What the protagonist can be sold for good, and the halo. */
const t = table(
  "protagonist_privilege",
  { key: ["Id"] },
  {
    Id: num(0),
    rechargeId: num(1),
    /** The halo has a cheaper offer, too. */
    discountId: num(),
    /** The look that comes with it. */
    activeIdList: ints(2),
    dailyAward: pairs(3),
    initResource: pairs(4),
    descList: texts(5),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    protagonist_privilege: typeof t;
  }
}
