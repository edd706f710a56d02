import { ints, num, pairs, table } from "../table";

/** What points bring in the ranking by points, one after the other. */
const t = table("soaring_task", { key: ["id"] }, { id: num(0), target: ints(4), rewards: pairs(5) });
export default t;

declare module "../table" {
  interface Tables {
    soaring_task: typeof t;
  }
}
