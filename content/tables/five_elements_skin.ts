import { num, pairs, table } from "../table";

/** The levels of the spirit beasts of the five elements. */
const t = table(
  "five_elements_skin",
  { key: ["group", "sort", "level"] },
  {
    group: num(),
    sort: num(),
    level: num(),
    skinId: num(),
    items: pairs(),
    /** Where the lines of attributes look for them. */
    attr: pairs(3),
    fighting: num(),
    skillIDList: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    five_elements_skin: typeof t;
  }
}
