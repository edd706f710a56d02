import { num, pairs, table, text } from "../table";

/** What members do for their guild every day. */
const t = table(
  "family_task",
  { key: ["id"] },
  {
    id: num(),
    name: text(),
    /** What is counted: one of the deeds that the server knows. */
    deed: text(),
    need: num(),
    /** Merit for the week. */
    exp: num(),
    award: pairs(),
    /** The function that leads there; 0 for none. */
    jump: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    family_task: typeof t;
  }
}
