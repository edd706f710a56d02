import { cell, num, table } from "../table";

const t = table(
  "cenbo_sevenday",
  { key: ["id"], shape: "list" },
  {
    id: num(),
    day: num(),
    func: num(),
    type: num(),
    nodes: cell<readonly (readonly [kind: number, values: readonly number[]])[]>([])(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    cenbo_sevenday: typeof t;
  }
}
