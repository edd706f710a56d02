import { num, pairs, table } from "../table";

/** What a guild has at each of its levels. */
const t = table(
  "family_level",
  { key: ["level"] },
  {
    level: num(),
    /** Experience to the next one; 0 at the top. */
    nextExp: num(),
    population: num(),
    halllevel: num(),
    /** Three attributes of every member. */
    attr: pairs(),
    /** What two or three of its members add to a team that they are in. */
    twoHaloAttr: pairs(),
    threeHaloAttr: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    family_level: typeof t;
  }
}
