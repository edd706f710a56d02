import { ints, num, pairs, table } from "../table";

/** The cores that partners refine, a level at a time. */
const t = table(
  "partner_lianhua",
  { key: ["occ"] },
  {
    occ: num(),
    /** [item id, count] of one level. */ actItem: ints(),
    lv_limit: num(),
    attrs: pairs(),
    /** From which level on the attributes grow how fast: start, ratio, start, ratio ... */ add: ints(),
    fighting: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    partner_lianhua: typeof t;
  }
}
