/*
 * Ties each box id to the number of a pool and a price in pairs.
 */
import { num, pairs, table, text } from "../table";

/** Boxes that a key opens. */
const t = table("draw_box", { key: ["id"] }, { id: num(0), pool: num(1), price: pairs(2), name: text(3) });
export default t;

declare module "../table" {
  interface Tables {
    draw_box: typeof t;
  }
}
