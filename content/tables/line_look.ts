import { ints, num, pairs, table, text } from "../table";

/** The looks of the growth lines by their stars; a row's cost leads to the next star, that of star 0 activates. */
const t = table(
  "line_look",
  { key: ["id", "level"], shape: "list" },
  {
    id: num(0),
    level: num(1),
    cost: ints(2),
    /** How to get it; parts are separated by "#". */
    wayText: text(4),
    quality: num(5),
    attrs: pairs(6),
    /** The still model of the windows; 0 where the look itself is shown. */
    modelId: num(),
    line: text(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    line_look: typeof t;
  }
}
