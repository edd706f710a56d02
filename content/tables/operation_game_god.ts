import { num, pairs, prizes, table, text } from "../table";

/** What a god gives for incense, by edition. `psychic` is ten times the look that it stands for. */
const t = table(
  "operation_game_god",
  { key: ["id"] },
  {
    id: num(),
    psychic: num(),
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
    operation_game_god: typeof t;
  }
}
