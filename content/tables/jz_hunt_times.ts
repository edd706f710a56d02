import { num, pairs, table } from "../table";

/** What so many hunts of a day bring. */
const t = table(
  "jz_hunt_times",
  { key: ["times"] },
  {
    times: num(0),
    award: pairs(2),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    jz_hunt_times: typeof t;
  }
}
