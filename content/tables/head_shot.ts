/*
 * Declares the same columns as head_icon, but on its own, so a change to one table doesn't reach
 * the other.
 */
import { ints, num, pairs, table, text } from "../table";

/** Frames around heads. */
const t = table(
  "head_shot",
  { key: ["id"] },
  { id: num(0), type: num(1), src: text(2), groupName: text(4), attr: pairs(5), cost: ints(), topLevel: num() },
);
export default t;

declare module "../table" {
  interface Tables {
    head_shot: typeof t;
  }
}
