import { ints, num, pairs, table } from "../table";

/** What a guild's score in the hunt brings each member, by the level of the hunt. */
const t = table(
  "family_hunt_award",
  { key: ["level"] },
  {
    level: num(),
    needScores: ints(),
    award: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    family_hunt_award: typeof t;
  }
}
