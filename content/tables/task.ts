import { cell, num, pairs, table, text } from "../table";

/** [kind, what it asks for] */
type Condition = readonly [kind: number, params: readonly number[]];

/** What the player is asked to do, one after the other. The last task comes back every day. */
const t = table(
  "task",
  { key: ["id"] },
  {
    id: text(0),
    name: text(1),
    conditions: cell<readonly Condition[]>([])(3),
    rewards: pairs(5),
    /** The function that helps with it. */
    funcId: num(6),
    desc: text(7),
    funcParam: num(9),
    guideId: num(10),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    task: typeof t;
  }
}
