import { num, pairs, table } from "../table";

/** The levels of the month passes; each month has its own. */
const t = table(
  "pass_level",
  { key: ["passId", "month", "level"], shape: "list" },
  {
    passId: num(),
    month: num(),
    level: num(),
    /** What it takes to leave the level. */
    exp: num(),
    award: pairs(),
    /** For who has activated the pass. */
    extraAward: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    pass_level: typeof t;
  }
}
