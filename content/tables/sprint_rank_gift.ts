import { num, pairs, table, text } from "../table";

/** Packs of the sprints: 1 for ingots, 2 for bound ones. */
const t = table(
  "sprint_rank_gift",
  { key: ["id"] },
  {
    id: num(),
    type: num(),
    sprintRankType: num(),
    name: text(),
    limit: num(),
    /** Its price; 0 for nothing. */
    param: num(),
    items: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    sprint_rank_gift: typeof t;
  }
}
