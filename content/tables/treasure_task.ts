import { num, pairs, table, text } from "../table";

/** What treasure hunters work towards: rewards for their score, and tasks for every day. */
const t = table(
  "treasure_task",
  { key: ["id"] },
  {
    id: num(0),
    /** The score that a reward needs; 0 for tasks. */
    specialReward: num(1),
    award: pairs(2),
    /** What a task asks for, how often, and in words. */
    deed: text(3),
    need: num(4),
    text: text(5),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    treasure_task: typeof t;
  }
}
