import { ints, num, pairs, table, text } from "../table";

/** What couples do once in a marriage, both of them. */
const t = table(
  "marriage_all_task",
  { key: ["taskID"] },
  {
    taskID: num(),
    /** Of a group only the first task that is not done shows. */
    group: num(),
    name: text(),
    deed: text(),
    /** [how often each of the two] */
    condition: ints(),
    award: pairs(),
    jump: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    marriage_all_task: typeof t;
  }
}
