import { num, pairs, table } from "../table";

/** The elixirs of the sects. */
const t = table(
  "six_karma_refine",
  { key: ["type"] },
  {
    type: num(),
    /** What a level costs. */
    items: pairs(),
    /** The highest level. */
    blessing: num(),
    /** What each level adds. */
    attrs: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    six_karma_refine: typeof t;
  }
}
