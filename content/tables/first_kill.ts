import { num, pairs, table } from "../table";

/** What it brings to be the first who kills a boss: for oneself, and on the server. */
const t = table(
  "first_kill",
  { key: ["bossId"] },
  {
    bossId: num(0),
    /** 1 of the lairs, 2 at home. */
    type: num(1),
    personalKill: pairs(2),
    /** To everybody on the server, and to the one who did it. */
    serviceKill: pairs(3),
    killAward: pairs(4),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    first_kill: typeof t;
  }
}
