import { ints, num, pairs, table } from "../table";

/** Runes by id and level. */
const t = table(
  "rune_refine",
  { key: ["id"] },
  {
    id: num(0),
    /** [item, count]: the next level; empty at the top. */
    cost: ints(1),
    /** What it breaks down into, the essence first. */
    yields: pairs(2),
    attrs: pairs(4),
    quality: num(5),
    getWays: ints(11),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    rune_refine: typeof t;
  }
}
