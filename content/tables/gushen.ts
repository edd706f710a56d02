import { num, table, text } from "../table";

/** The ancient gods, grade by grade. */
const t = table(
  "gushen",
  { key: ["grade"] },
  {
    grade: num(0),
    title: text(3),
    /** What activates with it. */
    skill: num(4),
    /** Said as long as the grade isn't open. */
    closed: text(5),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    gushen: typeof t;
  }
}
