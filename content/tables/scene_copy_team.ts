import { ints, num, pairs, table } from "../table";

/** The waves of the copy that a team fights wave by wave. */
const t = table(
  "scene_copy_team",
  { key: ["wave"] },
  {
    wave: num(0),
    /** What its entrance shows. */
    shown: pairs(3),
    rewards: pairs(4),
    /** Who comes; the last one is the lord. */
    monsters: ints(),
    /** Whoever kills the lord so fast skips waves. */
    skipMs: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    scene_copy_team: typeof t;
  }
}
