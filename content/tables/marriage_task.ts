import { ints, num, pairs, table, text } from "../table";

/** What couples do every day. */
const t = table(
  "marriage_task",
  { key: ["taskID"] },
  {
    taskID: num(),
    name: text(),
    /** What is counted: one of the deeds that the server knows. */
    deed: text(),
    /** [how often] */
    condition: ints(),
    award: pairs(),
    /** The function that leads there; 0 for none. */
    jump: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    marriage_task: typeof t;
  }
}
