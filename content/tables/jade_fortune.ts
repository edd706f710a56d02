import { num, pairs, table } from "../table";

/** What a fortune of prayers brings, one after the other. */
const t = table("jade_fortune", { key: ["id"] }, { id: num(0), need: num(1), rewards: pairs(2) });
export default t;

declare module "../table" {
  interface Tables {
    jade_fortune: typeof t;
  }
}
