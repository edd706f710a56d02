import { num, pairs, table } from "../table";

/** The treasure boxes of the clan, from plain to precious. */
const t = table("faction_box", { key: ["quality"] }, { quality: num(0), weight: num(1), rewards: pairs(2) });
export default t;

declare module "../table" {
  interface Tables {
    faction_box: typeof t;
  }
}
