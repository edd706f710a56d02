import { ints, num, table } from "../table";

/** What is sold each week. */
const t = table("week_offer", { key: ["id"] }, { id: num(0), recharges: ints(1) });
export default t;

declare module "../table" {
  interface Tables {
    week_offer: typeof t;
  }
}
