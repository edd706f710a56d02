import { num, pairs, table } from "../table";

/** What refining gives on top. */
const t = table(
  "xilian_rise",
  { key: ["level"] },
  {
    level: num(0),
    /** The sum of all grades that the next one asks for. */
    need: num(1),
    attrs: pairs(4),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    xilian_rise: typeof t;
  }
}
