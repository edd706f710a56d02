import { num, table } from "../table";

/** What refining may bring, with the chance of each. */
const t = table(
  "xilian_pool",
  { key: ["attrId", "grade"] },
  { attrId: num(0), grade: num(1), value: num(2), weight: num(3) },
);
export default t;

declare module "../table" {
  interface Tables {
    xilian_pool: typeof t;
  }
}
