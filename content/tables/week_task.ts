import { num, table, text } from "../table";

/** What counts as active in a week. */
const t = table(
  "week_task",
  { key: ["id"] },
  {
    id: num(0),
    name: text(1),
    /** One of the deeds that the server knows. */
    deed: text(2),
    need: num(3),
    points: num(4),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    week_task: typeof t;
  }
}
