import { ints, num, pairs, table, text } from "../table";

/** What members can give their guild. */
const t = table(
  "family_donated",
  { key: ["id"] },
  {
    id: num(),
    name: text(),
    /** [item or currency, count] */
    constItem: ints(),
    rewardItem: pairs(),
    /** So often a day; 0 as often as one likes. */
    limit: num(),
    /** 1: all that the player has at once. */
    allDonate: num(),
    /** What each brings the guild. */
    exp: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    family_donated: typeof t;
  }
}
