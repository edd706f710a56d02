import { num, pairs, table, text } from "../table";

/** What the first payment brings, and those after it, on three days each. */
const t = table(
  "first_pay",
  { key: ["id"] },
  {
    id: num(0),
    amount: num(1),
    dayOne: pairs(2),
    dayTwo: pairs(3),
    dayThree: pairs(4),
    showId: num(6),
    checkMs: num(8),
    tipMs: num(9),
    tipEveryMs: num(10),
    value: text(13),
    worth: num(14),
    tipLevel: num(15),
    rechargeId: num(16),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    first_pay: typeof t;
  }
}
