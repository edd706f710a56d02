/*
 * Packs with a name, a price, a limit and their award, found by id.
 */
import { num, pairs, table, text } from "../table";

const t = table("merge_gift", { key: ["id"] }, { id: num(), name: text(), price: num(), limit: num(), award: pairs() });
export default t;

declare module "../table" {
  interface Tables {
    merge_gift: typeof t;
  }
}
