import { num, pairs, table } from "../table";

/** What crystals are worth to who has won so many in one contest. */
const t = table("snake_award", { key: ["id"] }, { id: num(), score: num(), award: pairs() });
export default t;

declare module "../table" {
  interface Tables {
    snake_award: typeof t;
  }
}
