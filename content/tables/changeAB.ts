import { ints, table, text } from "../table";

/** Tables that servers opened from a date on read in place of others. */
const t = table("changeAB", { key: ["TA"] }, { TA: text(), TB: text(), st: ints() });
export default t;

declare module "../table" {
  interface Tables {
    changeAB: typeof t;
  }
}
