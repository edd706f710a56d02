/*
 * Declares a table with one row per id that sets a price beside its rewards.
 */
import { num, pairs, table, text } from "../table";

/** Packs whose price comes back. */
const t = table("zero_buy", { key: ["id"] }, { id: num(0), price: num(1), rewards: pairs(2), name: text(13) });
export default t;

declare module "../table" {
  interface Tables {
    zero_buy: typeof t;
  }
}
