/*
 * The key is id and not taskID, so one taskID may stand in several rows, for instance once for
 * each templateId.
 */
import { num, pairs, table, text } from "../table";

/** Trials that bring incense. */
const t = table(
  "operation_god_task",
  { key: ["id"] },
  {
    id: num(),
    taskID: num(),
    templateId: num(),
    text: text(),
    deed: text(),
    need: num(),
    jump: num(),
    award: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    operation_god_task: typeof t;
  }
}
