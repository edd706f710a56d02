import { num, pairs, table, text } from "../table";

/** What the guilds of merged servers do together, and what their points bring; both have numbers of one row. */
const t = table(
  "family_challenge",
  { key: ["id"] },
  {
    id: num(),
    /** 1 a task, 2 a milestone. */
    kind: num(),
    describe: text(),
    reward: pairs(),
    target: num(),
    /** Points that a task is worth, or that a milestone asks for. */
    specialReward: num(),
    jumpfunc: num(),
    deed: text(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    family_challenge: typeof t;
  }
}
