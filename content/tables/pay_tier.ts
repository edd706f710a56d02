import { num, pairs, table, text } from "../table";

/** What payments, or ingots that are spent, bring during an event. */
const t = table(
  "pay_tier",
  { key: ["event", "id"] },
  {
    event: text(0),
    id: num(1),
    /** Yuan or ingots. */
    need: num(2),
    /** On so many days. */
    days: num(3),
    rewards: pairs(4),
    /** How often it is paid. */
    limit: num(5),
    /** The look that it brings, as it stands in windows, and what that is worth. */
    show: num(6),
    power: num(7),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    pay_tier: typeof t;
  }
}
