import { num, table, text } from "../table";

/** What adventures ask for before they pay. */
const t = table(
  "adventure_task",
  { key: ["id"] },
  {
    id: num(0),
    /** Where it is done; 0 on the field. */
    funcId: num(3),
    deed: text(),
    need: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    adventure_task: typeof t;
  }
}
