import { ints, num, pairs, table, text } from "../table";

/** The levels of the growth lines. A row's cost leads to the next level; some levels teach a skill or raise one. */
const t = table(
  "line_level",
  { key: ["line", "level"], shape: "list" },
  { level: num(0), cost: ints(1), skill: ints(2), attrs: pairs(4), line: text() },
);
export default t;

declare module "../table" {
  interface Tables {
    line_level: typeof t;
  }
}
