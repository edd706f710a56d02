import { num, pairs, table } from "../table";

/** The positions of the sects: what a piece is raised with there, and what the levels give. */
const t = table(
  "six_karma_position",
  { key: ["type", "pos", "level"] },
  {
    type: num(),
    pos: num(),
    level: num(),
    /** What the step from this level to the next one costs; nothing at the last level. */
    cost: pairs(),
    attrs: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    six_karma_position: typeof t;
  }
}
