import { num, pairs, table } from "../table";

/** The formation of the beasts: what each material raises. */
const t = table(
  "beast_refine",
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
    beast_refine: typeof t;
  }
}
