import { num, table } from "../table";

/** The two skills of each sect, level by level. */
const t = table(
  "six_karma_suit",
  { key: ["type", "kind", "level"] },
  {
    type: num(),
    /** 1 the soul skill, 2 the power skill. */
    kind: num(),
    level: num(),
    skill: num(),
    /** The ultimate weapon of the sect. */
    weaponId: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    six_karma_suit: typeof t;
  }
}
