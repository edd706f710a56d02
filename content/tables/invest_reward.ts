import { ints, num, pairs, table } from "../table";

/** What comes back of an investment, and when: [kind, value]. */
const t = table(
  "invest_reward",
  { key: ["id"] },
  {
    id: num(0),
    plan: num(1),
    price: num(3),
    rechargeId: num(7),
    currency: num(9),
    condition: ints(),
    rewards: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    invest_reward: typeof t;
  }
}
