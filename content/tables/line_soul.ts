import { ints, num, pairs, table, text } from "../table";

/** The souls of the growth lines: four kinds each, whose levels wait for those of the player. */
const t = table(
  "line_soul",
  { key: ["line", "type", "level"], shape: "list" },
  { type: num(0), level: num(1), cost: ints(2), needLevel: num(4), attrs: pairs(5), line: text() },
);
export default t;

declare module "../table" {
  interface Tables {
    line_soul: typeof t;
  }
}
