import { ints, num, pairs, table } from "../table";

/** What it is worth to have the soul skills of several sects at a level. */
const t = table(
  "six_karma_award",
  { key: ["id"] },
  {
    id: num(),
    /** Sects and level. */
    task: ints(),
    award: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    six_karma_award: typeof t;
  }
}
