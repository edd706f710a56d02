import { num, pairs, table } from "../table";

/** What members get once for the level of their guild, and each day for their donations. */
const t = table(
  "family_reward",
  { key: ["id"] },
  {
    id: num(),
    /** 1: for a level; 2: for so many donations. */
    kind: num(),
    need: num(),
    award: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    family_reward: typeof t;
  }
}
