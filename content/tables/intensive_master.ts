import { num, pairs, table } from "../table";

/** The masters of strengthening: one counts the levels of all parts, the other how evenly they have grown. */
const t = table(
  "intensive_master",
  { key: ["level"] },
  {
    level: num(0),
    /** The sum of all levels that the next one asks for. */
    sum: num(2),
    /** The level that eight parts need for the next one. */
    partLevel: num(3),
    attrs: pairs(4),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    intensive_master: typeof t;
  }
}
