import { ints, num, table } from "../table";

/** The prizes of the wheel in the order of its slots. */
const t = table(
  "pay_reward_weight",
  { key: ["grade"] },
  {
    grade: num(0),
    /** [item, count] */
    item: ints(1),
    weight: num(2),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    pay_reward_weight: typeof t;
  }
}
