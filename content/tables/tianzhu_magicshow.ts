/*
 * Declares the columns of a table whose rows are told apart by id and level together.
 */
import { ints, num, pairs, table, text } from "../table";

const t = table(
  "tianzhu_magicshow",
  { key: ["id", "level"] },
  { id: num(0), level: num(1), cost: ints(2), wayText: text(4), quality: num(5), attrs: pairs(6) },
);
export default t;

declare module "../table" {
  interface Tables {
    tianzhu_magicshow: typeof t;
  }
}
