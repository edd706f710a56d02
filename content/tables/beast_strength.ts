import { num, pairs, table } from "../table";

/** Strengthening of the parts of a beast's slot. */
const t = table(
  "beast_strength",
  { key: ["part", "level"] },
  {
    part: num(),
    level: num(),
    /** What the next level costs; nothing at the last one. */
    cost: pairs(),
    attr: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    beast_strength: typeof t;
  }
}
