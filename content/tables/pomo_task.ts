import { ints, num, pairs, table, text } from "../table";

/** What the wave challenge asks its players to do in the ancient cities; the two types take turns by week. */
const t = table(
  "pomo_task",
  { key: ["taskId"], shape: "keyed" },
  {
    taskId: num(0),
    type: num(1),
    /** The city. */
    map: num(2),
    /** [attribute, share]: what it adds inside. */
    attr: ints(3),
    text: text(4),
    deed: text(5),
    need: num(6),
    reward: pairs(7),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    pomo_task: typeof t;
  }
}
