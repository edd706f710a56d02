/*
 * Builds the rows of a weekly event: paid offers, a fund, tasks that give points, and tiers of
 * rewards. An offer's index goes into both `week_offer` and `recharge`, which joins the two. All
 * tiers share `pay_tier`, where `event` tells the groups apart and ids start again at 1 in each
 * group.
 */
import { FUND } from "../../src/modules/week/messages";
import { activityRows } from "../plan/activities";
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
const WEEK = 7;
/**
 * Indexes follow the position: 6 yuan gets 2340, 30 gets 2341, 68 gets 2342. Add new prices at the
 * end, or the later ones change their index.
 */
const offers = [6, 30, 68].map((yuan, i) => ({ index: 2340 + i, yuan }));
/**
 * The fund pays 98 * 42 = 4116 ingots, 588 on each of the seven days; a product that 7 does not
 * divide would give fractions.
 */
const FUND_YUAN = 98;
/** So many ingots for each yuan, over the seven days. */
const FUND_TIMES = 42;

const days = Array.from({ length: WEEK }, (_, i) => i + 1);
/**
 * Held in a constant because its `action_open` has to be joined with that of the activities;
 * spreading both results would let the later list replace the earlier.
 */
const fromPlan = opens({ 5600: {}, 479: {}, 902310: {} });

/**
 * The points of the six tasks add up to 100, just what the last `weekPoints` tier needs, so change
 * both together.
 */
export default {
  action_preview: fromPlan.action_preview,
  action_open: [...fromPlan.action_open, ...activityRows({ 209: {}, 211: {} }).action_open],
  week_offer: [{ id: 0, recharges: offers.map(({ index }) => index) }],
  recharge: [
    ...offers.map(({ index, yuan }, i) => ({
      index,
      name: `每周${yuan}元礼包`,
      productId: `week_${yuan}`,
      productName: `每周${yuan}元礼包`,
      price: yuan,
      rewards: [...payBrings(2 * yuan, i).slice(2), [INGOT, 10 * yuan] as const],
    })),
    { index: FUND, name: "投资计划", productId: "week_fund", productName: "投资计划", price: FUND_YUAN },
  ],
  week_task: [
    { id: 1, name: "闯过关卡", deed: "gate", need: 10, points: 20 },
    { id: 2, name: "通关副本", deed: "copy", need: 15, points: 20 },
    { id: 3, name: "击败首领", deed: "boss", need: 10, points: 20 },
    { id: 4, name: "击败怪物", deed: "kill", need: 2000, points: 10 },
    { id: 5, name: "商城购物", deed: "buy", need: 5, points: 10 },
    { id: 6, name: "消费元宝", deed: "spend", need: 500, points: 20 },
  ],
  pay_tier: [
    ...days.map((day) => ({
      event: "loginPay",
      id: day,
      limit: 1,
      days: day,
      rewards: [
        [BOUND_INGOT, 40 + 10 * day] as const,
        [REFINING_STONE, 3 + day] as const,
        ...(day === WEEK ? [[CHOSEN_GEM, 5] as const] : []),
      ],
    })),
    ...[20, 40, 60, 80, 100].map((need, i) => ({
      event: "weekPoints",
      id: i + 1,
      limit: 1,
      need,
      rewards: [
        [BOUND_INGOT, 50 * (i + 1)] as const,
        [SCROLL_OF_WISDOM, 5 * (i + 1)] as const,
        [COPPER, 50_000 * (i + 1)] as const,
      ],
    })),
    {
      event: "weekItem",
      id: 1,
      limit: 1,
      rewards: [
        [BURIED_CHEST, 5],
        [CHOSEN_GEM, 3],
      ],
    },
    ...days.map((day) => ({
      event: "weekFund",
      id: day,
      limit: 1,
      days: day,
      rewards: [[INGOT, (FUND_YUAN * FUND_TIMES) / WEEK] as const, [REFINING_STONE, 10] as const],
    })),
    ...[100, 500, 1500, 4000, 8000].map((need, i) => ({
      event: "weekendSpend",
      id: i + 1,
      limit: 1,
      need,
      rewards: payBrings(need / 20, i),
    })),
    ...[1, 2].map((day) => ({
      event: "weekendLogin",
      id: day,
      limit: 1,
      days: day,
      rewards: [
        [BOUND_INGOT, 100 * day] as const,
        [STRENGTHENING_STONE, 30 * day] as const,
        [CHOSEN_GEM, day] as const,
      ],
    })),
  ],
} satisfies Content;
