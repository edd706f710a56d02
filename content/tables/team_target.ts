import { num, pairs, table, text } from "../table";

/** What teams come together for. A copy with several levels has a row for each. */
const t = table(
  "team_target",
  { key: ["sceneID", "level"] },
  {
    sceneID: num(0),
    level: num(1),
    name: text(2),
    title: text(3),
    /** The scene type whose attempts are counted and whose fights can be merged; 0 for none. */
    sceneTypeEx: num(4),
    /** What must be in the bag. */
    items: pairs(6),
    /** The rebirth that it takes. */
    rebirth: num(9),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    team_target: typeof t;
  }
}
