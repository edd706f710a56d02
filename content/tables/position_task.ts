import { ints, num, pairs, table, text } from "../table";

/** What a day asks of who wants to rise in rank. */
const t = table(
  "position_task",
  { key: ["id"] },
  {
    id: num(0),
    text: text(3),
    /** Prestige first, then a currency. */
    rewards: pairs(5),
    /** The function that helps with it; -1 leads to the ways to experience. */
    link: ints(11),
    need: num(12),
    /** What is counted. The next task of a deed comes when the one before it has been claimed. */
    deed: text(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    position_task: typeof t;
  }
}
