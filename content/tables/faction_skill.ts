import { ints, names, num, pairs, table, text } from "../table";

/** What members learn in the clan: one row for each level, the next one under the next id. */
const t = table(
  "faction_skill",
  { key: ["id"] },
  {
    id: num(0),
    /** What the next level costs. */
    cost: ints(1),
    level: num(2),
    name: text(3),
    icon: names(text(4), ["resources/icon/skill/$", 96]),
    attrs: pairs(5),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    faction_skill: typeof t;
  }
}
