import { num, pairs, table } from "../table";

/** One reward for each of the first days, for who has paid. */
const t = table("pay_reward_day", { key: ["day"] }, { day: num(), award: pairs() });
export default t;

declare module "../table" {
  interface Tables {
    pay_reward_day: typeof t;
  }
}
