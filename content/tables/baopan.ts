import { lists, num, pairs, table } from "../table";

/** The treasure plates: 1 counts luck, 2 the spirit of its draws. */
const t = table(
  "baopan",
  { key: ["type"] },
  {
    type: num(),
    /** [[item, count, weight, pool from 1 to 6], ...] */
    pool: lists(),
    bigaward: lists(),
    /** So many draws make sure of a great prize. */
    luckyPool: num(),
    cost: pairs(),
    /** What the draws bring besides: [[draws, item, count], ...] */
    tasks: lists(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    baopan: typeof t;
  }
}
