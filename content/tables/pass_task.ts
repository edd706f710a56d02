import { ints, num, pairs, table, text } from "../table";

/** What brings the month passes forward. */
const t = table(
  "pass_task",
  { key: ["passId", "taskId"], shape: "list" },
  {
    passId: num(),
    taskId: num(),
    /** 1 begins anew every day, 2 every week, 3 lasts the month. */
    cycle: num(),
    type: num(),
    /** [target] */
    param: ints(),
    award: pairs(),
    /** The function that leads there; 0 for none. */
    jump: num(),
    taskTitle: text(),
    taskDesc: text(),
    /** What is counted: one of the deeds that the server knows. */
    deed: text(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    pass_task: typeof t;
  }
}
