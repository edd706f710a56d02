import { num, pairs, prizes, table, text } from "../table";

/** Stones whose inside nobody knows. Prizes are [item, count, weight]. */
const t = table(
  "operation_game_egg",
  { key: ["id"] },
  {
    id: num(),
    funcId: num(),
    templateId: num(),
    name: text(),
    text: text(),
    cost: pairs(),
    bigaward: prizes(),
    pool: prizes(),
    luckyPool: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    operation_game_egg: typeof t;
  }
}
