import { groups, num, pairs, table, text } from "../table";

/** Goals and goods of a server's first days. */
const t = table(
  "sprint_rank_mall",
  { key: ["id"] },
  {
    id: num(),
    /** 1 goals, 2 goods. */
    page: num(),
    serverDay: num(),
    /** [[[kind], [what it takes]]]; kind 1 asks for a level, 2 for a rank in the line that is ranked. */
    condition: groups(),
    type: num(),
    describe: text(),
    items: pairs(),
    /** Where the player gets on. */
    jump: num(),
    price: num(),
    limit: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    sprint_rank_mall: typeof t;
  }
}
