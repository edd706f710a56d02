/*
 * Fills a calendar of 31 days with sign-in rewards that repeat by weekday and grow by week, and
 * adds milestones for days signed in. Both tables also carry a second reward in SCORE, worked out
 * from the position in the list.
 */
import { BURIED_CHEST, CHOSEN_GEM, REFINING_STONE, SCROLL_OF_WISDOM, STRENGTHENING_STONE } from "../plan/economy";
import { opens } from "../plan/opens";
import type { Content } from "../table";

const [BOUND_INGOT, COPPER, SCORE] = [90240001, 90330001, 96350001];
const DAYS = 31;
const WEEK = 7;

/** Each day of a week brings something else, and more from week to week. */
function rewardsOf(day: number): readonly (readonly [itemId: number, count: number])[] {
  // Days 1 to 7 are week 1 and day 31 falls in week 5.
  const week = Math.ceil(day / WEEK);
  const kinds = [
    [BURIED_CHEST, 1],
    [COPPER, 20_000 * week],
    [STRENGTHENING_STONE, 10 * week],
    [BOUND_INGOT, 30 * week],
    [SCROLL_OF_WISDOM, 5 * week],
    [REFINING_STONE, 3 * week],
    [CHOSEN_GEM, week],
  ] as const;
  // Day 7 leaves no remainder and takes the first kind, the chest, whose count stays 1. Day 8
  // brings 40,000 copper.
  return [kinds[day % WEEK] ?? kinds[0]];
}

/**
 * Keep them rising: the SCORE reward goes by position, from 30 for the first to 150 for the fifth.
 */
const milestones = [
  [3, [BOUND_INGOT, 100]],
  [7, [CHOSEN_GEM, 3]],
  [14, [BURIED_CHEST, 2]],
  [21, [BOUND_INGOT, 500]],
  [28, [BURIED_CHEST, 5]],
] as const;

/**
 * Held apart so that its own action_open rows survive when the export adds three more.
 */
const fromPlan = opens({ 7: {} });

export default {
  ...fromPlan,
  action_open: [
    ...fromPlan.action_open,
    // Only the app has them.
    { id: 5201, name: "登录有礼", place: 58, uiName: "btn_appqiandao.png", group: [5201, 5201, 902422] },
    { id: 902422, name: "充值返利" },
    { id: 5402, name: "周末签到礼", place: 59, uiName: "btn_appzhoumo.png" },
  ],
  sign_day: Array.from({ length: DAYS }, (_, before) => ({
    day: before + 1,
    rewards: rewardsOf(before + 1),
    appRewards: [[SCORE, 10 + 10 * Math.floor(before / WEEK)]],
  })),
  sign_milestone: milestones.map(([days, reward], i) => ({
    days,
    rewards: [reward],
    appRewards: [[SCORE, 30 * (i + 1)]],
  })),
  blend: [
    { id: 360005, note: "应用内充值返利：签到积分的百分比", numbers: [5] },
    { id: 360006, note: "应用内充值返利：绑定元宝的百分比", numbers: [10] },
  ],
  erorr_code: [
    { code: 12701, text: "签到未开启" },
    { code: 12702, text: "今日已签到" },
  ],
} satisfies Content;
