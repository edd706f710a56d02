import { cell, ints, num, pairs, table, text } from "../table";

const t = table(
  "cenbo_sevenday",
  { key: ["id"], shape: "list" },
  {
    id: num(),
    /** The day of the server that unlocks it; 0 for what the points of all days bring. */
    day: num(),
    func: num(),
    type: num(),
    nodes: cell<readonly (readonly [kind: number, values: readonly number[]])[]>([])(),
    name: text(),
    deed: text(),
    award: pairs(),
    points: num(),
    jump: ints(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    cenbo_sevenday: typeof t;
  }
}
