import { ints, num, table } from "../table";

const t = table(
  "partner_talent",
  { key: ["slotId", "level"] },
  {
    slotId: num(),
    level: num(),
    groupType: num(),
    row: num(),
    column: num(),
    reqId: num(),
    reqLevel: num(),
    /** [item id, count] */
    costItemId: ints(),
    skill: ints(),
    type: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    partner_talent: typeof t;
  }
}
