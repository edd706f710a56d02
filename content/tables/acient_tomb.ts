import { num, pairs, table } from "../table";

/** The tower that a team climbs, floor by floor. */
const t = table("acient_tomb", { key: ["floor"] }, { floor: num(0), monster: num(1), rewards: pairs(2) });
export default t;

declare module "../table" {
  interface Tables {
    acient_tomb: typeof t;
  }
}
