import { cell, num, table } from "../table";

/** What is said in stories, line by line: 0 the scholar speaks, 1 the old hunter. */
const t = table(
  "dialogue",
  { key: ["id"] },
  { id: num(0), lines: cell<readonly (readonly [who: number, text: string])[]>([])(1) },
);
export default t;

declare module "../table" {
  interface Tables {
    dialogue: typeof t;
  }
}
