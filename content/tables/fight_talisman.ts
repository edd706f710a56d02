import { num, pairs, table } from "../table";

/** What a talisman gives, step by step; all steps of one stand under the same offer. */
const t = table(
  "fight_talisman",
  { key: ["rechargeId", "bornLev"] },
  { bornLev: num(0), fight: num(1), attrs: pairs(2), funcId: num(3), rechargeId: num(4) },
);
export default t;

declare module "../table" {
  interface Tables {
    fight_talisman: typeof t;
  }
}
