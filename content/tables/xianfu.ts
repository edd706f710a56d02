import { lists, num, pairs, table, texts } from "../table";

/** The levels of the estate, with a row for each of its two buildings that produce. */
const t = table(
  "xianfu",
  { key: ["level", "building"] },
  {
    level: num(0),
    /** What this level opens: its name as HTML, and what it is for. */
    opens: texts(1),
    building: num(2),
    /** What the next level asks for: [kind, aim, function that leads there]. */
    tasks: lists(3),
    /** The building whose picture stands for what this level opens. */
    shownBuilding: num(4),
    /** What one stage of work brings. */
    output: pairs(5),
    npc: num(6),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    xianfu: typeof t;
  }
}
