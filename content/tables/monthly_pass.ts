import { num, pairs, table } from "../table";

/** What is paid for once and gives something each day. */
const t = table(
  "monthly_pass",
  { key: ["ID"] },
  { ID: num(), rechargeId: num(), days: num(), award: pairs(), discountId: num() },
);
export default t;

declare module "../table" {
  interface Tables {
    monthly_pass: typeof t;
  }
}
