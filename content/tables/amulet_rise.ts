import { num, pairs, table } from "../table";

const t = table("amulet_rise", { key: ["level"] }, { level: num(0), cost: pairs(1) });
export default t;

declare module "../table" {
  interface Tables {
    amulet_rise: typeof t;
  }
}
