import { num, pairs, table, text } from "../table";

/** What comes for each day on which a player has come, and for what he does there. */
const t = table(
  "revelry_task",
  { key: ["taskID"] },
  { taskID: num(), text: text(), deed: text(), need: num(), rewards: pairs(), hours: num() },
);
export default t;

declare module "../table" {
  interface Tables {
    revelry_task: typeof t;
  }
}
