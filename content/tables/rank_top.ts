import { num, pairs, table } from "../table";

/** Milestones of rankings: once somebody has reached one, everybody may take its reward. */
const t = table(
  "rank_top",
  { key: ["id"] },
  {
    id: num(),
    serverType: num(),
    rankType: num(),
    value: num(),
    /** 1: its red point also lights the way to the rankings. */
    isRank: num(),
    funcId: num(),
    award: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    rank_top: typeof t;
  }
}
