import { ints, num, pairs, table, text } from "../table";

/** What a level of rebirth asks for. */
const t = table(
  "era_task",
  { key: ["id"] },
  {
    id: num(0),
    text: text(1),
    /** Kind, what is needed, the function to go to. */
    aim: ints(2),
    rewards: pairs(3),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    era_task: typeof t;
  }
}
