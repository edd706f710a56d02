import { num, pairs, table } from "../table";

/** What the coffins of the daily treasure hold. */
const t = table(
  "scene_riches",
  { shape: "list" },
  {
    /** The level of players from which the row counts. */
    level: num(),
    /** 1 the jade coffin of pets, 2 the golden one of partners. */
    type: num(),
    rewards: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    scene_riches: typeof t;
  }
}
