/*
 * Rows are found by id alone; templateId is a plain column, so the tasks of one template have to
 * be picked out by it.
 */
import { num, pairs, table, text } from "../table";

/** The tasks of a passport. */
const t = table(
  "operation_bible_task",
  { key: ["id"] },
  {
    id: num(),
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
    operation_bible_task: typeof t;
  }
}
