import { num, pairs, table, text } from "../table";

/** What each ancient god asks for. */
const t = table(
  "gushen_task",
  { key: ["grade", "id"] },
  {
    id: num(0),
    grade: num(),
    /** HTML. */
    describe: text(),
    /** The name of the deed, and how much of it. */
    aim: text(),
    count: num(),
    reward: pairs(),
    /** Where it is done. */
    funcId: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    gushen_task: typeof t;
  }
}
