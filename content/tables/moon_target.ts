import { num, pairs, table } from "../table";

/** What scores on the levels of the festival's game bring. */
const t = table(
  "moon_target",
  { key: ["id"] },
  {
    id: num(),
    level: num(),
    score: num(),
    reward: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    moon_target: typeof t;
  }
}
