import { ints, num, table } from "../table";

/** Who of the dead comes when; of those with one time only the first does. */
const t = table(
  "mini_zombie_wave",
  { key: ["levelId", "time"], shape: "list" },
  {
    levelId: num(0),
    /** ms since the begin. */
    time: num(),
    /** Between which pixels across. */
    position: ints(),
    unitId: num(),
    blood: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    mini_zombie_wave: typeof t;
  }
}
