import { num, pairs, table, text } from "../table";

/** Tasks with an end of their own, counted from the beginning of the revelry. */
const t = table(
  "limit_task",
  { key: ["taskID"] },
  { taskID: num(), text: text(), deed: text(), need: num(), rewards: pairs(), hours: num() },
);
export default t;

declare module "../table" {
  interface Tables {
    limit_task: typeof t;
  }
}
