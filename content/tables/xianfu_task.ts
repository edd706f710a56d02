import { num, pairs, table, text } from "../table";

/** What there is to do on the estate every day. */
const t = table(
  "xianfu_task",
  { key: ["id"] },
  {
    id: num(),
    name: text(),
    award: pairs(),
    /** The name of the deed, and how often. */
    aim: text(),
    count: num(),
    /** How much activity it is worth. */
    points: num(),
    /** Where it is done; 0 on the estate's own ground. */
    funcId: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    xianfu_task: typeof t;
  }
}
