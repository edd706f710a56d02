import { num, pairs, table, text } from "../table";

/** The levels of the five seals. */
const t = table(
  "five_elements_rank_level",
  { key: ["seal", "level"] },
  {
    seal: num(),
    level: num(),
    tier: num(),
    name: text() /** Where the lines of attributes look for them. */,
    basicAttr: pairs(3),
    cost: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    five_elements_rank_level: typeof t;
  }
}
