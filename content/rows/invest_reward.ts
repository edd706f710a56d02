/*
 * Turns three investment plans into one row for each condition, with returns that grow from step
 * to step. Row ids take the plan's hundred and the step, so the first plan starts at 101.
 */
import { opens } from "../plan/opens";
import type { Content } from "../table";

const [INGOT, BOUND_INGOT, CHOSEN_GEM] = [90140001, 90240001, 31850001];
const [LOGIN, GATES, LEVEL, OPEN_DAY, WEEKDAY] = [0, 1, 2, 3, 5];
const FOR_MONEY = 2161;

/** The conditions of each plan in their order; together the returns are so many times the price. */
const plans = [
  { price: 200, times: 15, waits: [1, 2, 3, 4, 5, 6, 7].map((day) => [LOGIN, day]) },
  { price: 500, times: 30, waits: [10, 20, 30, 40, 50, 60, 70, 80].map((gate) => [GATES, gate]) },
  {
    price: 0,
    rechargeId: FOR_MONEY,
    times: 100,
    waits: [...[20, 30, 40, 50, 60, 70].map((level) => [LEVEL, level]), [OPEN_DAY, 7], [WEEKDAY, 7]],
  },
] as const;
/** What the last plan costs is worth so many ingots. */
const PRICE = 98;

export default {
  ...opens({ 902141: {}, 902142: {}, 902143: {} }),
  invest_reward: plans.flatMap((plan, number) => {
    // The plan for money has price 0, which falls through to PRICE here: 98 * 100 = 9800.
    const sum = (plan.price || PRICE) * plan.times;
    // The sum 1 + 2 + ... + n, so step i gets its share of the total. For the first plan, 3000
    // over 28 gives 107 at first and 750 at last.
    const weight = (plan.waits.length * (plan.waits.length + 1)) / 2;
    return plan.waits.map((condition, i) => ({
      id: (number + 1) * 100 + i + 1,
      plan: number,
      price: plan.price,
      currency: INGOT,
      condition,
      rechargeId: "rechargeId" in plan ? plan.rechargeId : 0,
      rewards: [
        [BOUND_INGOT, Math.round((sum * (i + 1)) / weight)],
        ...(i % 3 === 2 ? [[CHOSEN_GEM, 1] as const] : []),
      ],
    }));
  }),
  recharge: [
    {
      index: FOR_MONEY,
      name: "成长投资",
      productId: "invest",
      productName: "成长投资",
      price: PRICE,
    },
  ],
} satisfies Content;
