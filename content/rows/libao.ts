/*
 * Defines the daily and weekly packs once and derives two tables from them: the packs themselves,
 * and a recharge product for each one paid with money. The two are joined by rechargeId, which is
 * 0 for packs that are free or cost ingots.
 */
import {
  BURIED_CHEST,
  CHOSEN_GEM,
  payBrings,
  REFINING_STONE,
  SCROLL_OF_WISDOM,
  STRENGTHENING_STONE,
} from "../plan/economy";
import { opens } from "../plan/opens";
import type { Content } from "../table";

const [INGOT, BOUND_INGOT, COPPER] = [90140001, 90240001, 90330001];
const [DAY, WEEK] = [1, 2];
const FREE = 0;

/**
 * Places in this list make the ids, so inserting a pack renumbers those after it. The index runs
 * on across both cycles: daily packs get 101 to 105, weekly ones 206 to 210.
 */
const packs = [
  [
    DAY,
    "每日免费礼包",
    FREE,
    0,
    1,
    [
      [COPPER, 50_000],
      [STRENGTHENING_STONE, 5],
    ],
  ],
  [
    DAY,
    "强化礼包",
    INGOT,
    60,
    2,
    [
      [STRENGTHENING_STONE, 40],
      [COPPER, 100_000],
    ],
  ],
  [
    DAY,
    "精炼礼包",
    INGOT,
    120,
    2,
    [
      [REFINING_STONE, 20],
      [SCROLL_OF_WISDOM, 20],
    ],
  ],
  [DAY, "每日超值礼包", 0, 6, 1, payBrings(12, 1)],
  [DAY, "每日豪华礼包", 0, 18, 1, payBrings(40, 2)],
  [
    WEEK,
    "每周免费礼包",
    FREE,
    0,
    1,
    [
      [BOUND_INGOT, 100],
      [REFINING_STONE, 5],
    ],
  ],
  [WEEK, "宝石礼包", INGOT, 300, 2, [[CHOSEN_GEM, 8]]],
  [
    WEEK,
    "寻宝礼包",
    INGOT,
    500,
    1,
    [
      [BURIED_CHEST, 10],
      [CHOSEN_GEM, 3],
    ],
  ],
  [WEEK, "每周超值礼包", 0, 30, 1, payBrings(70, 3)],
  [WEEK, "每周豪华礼包", 0, 98, 1, payBrings(240, 4)],
] as const;
/**
 * Added to the pack's place: the fourth pack becomes 2313. The tenth takes 2319, and limit_pack.ts
 * goes on from 2320.
 */
const firstProduct = 2310;

/** Money is paid for those that cost something, but no currency. */
const rows = packs.map(([cycle, name, costType, cost, limit, rewards], i) => ({
  id: 100 * cycle + i + 1,
  cycle,
  name,
  limit,
  rewards,
  ...(costType === 0 && cost > 0
    ? { costType: 1, cost, rechargeId: firstProduct + i }
    : { costType, cost, rechargeId: 0 }),
}));

export default {
  ...opens({ 902301: { place: 21, uiName: "btn_chaozhilibao.png" } }),
  dayweek_gift: rows,
  recharge: rows
    .filter(({ rechargeId }) => rechargeId > 0)
    .map(({ rechargeId, name, cost }) => ({
      index: rechargeId,
      name,
      productId: `pack_${rechargeId}`,
      productName: name,
      price: cost,
      rewards: [[INGOT, 10 * cost] as const],
    })),
} satisfies Content;
