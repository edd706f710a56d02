import { num, pairs, table } from "../table";

/** What the ranks of the arena bring; each row covers those from `first` to `last`. */
const t = table(
  "arena",
  { shape: "list" },
  {
    first: num(0),
    last: num(1),
    /** For a duel that is won or lost. */
    win: pairs(2),
    lose: pairs(3),
    /** Every evening. */
    day: pairs(4),
    /** For each rank by which the best one improves. */
    bonus: num(5),
    bonusItem: num(6),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    arena: typeof t;
  }
}
