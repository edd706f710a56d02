import { num, pairs, table } from "../table";

const t = table(
  "stone_master",
  { key: ["level"] },
  {
    level: num(0),
    /** The sum of all gem levels that the next one asks for. */
    sum: num(1),
    attrs: pairs(3),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    stone_master: typeof t;
  }
}
