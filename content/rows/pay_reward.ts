/*
 * Sets up a prize draw: the weighted slots, five paid grades with fixed rewards, and the notes
 * that state the odds. The weights feed both the draw table and the published chances, so the two
 * come from the same numbers.
 */
import { chancesOf } from "../../src/modules/common/chances";
import { opens } from "../plan/opens";
import type { Content } from "../table";

const [BOUND_INGOT, COPPER] = [90240001, 90330001];
/** Of the fifth level. */
const RUBY = 40150001;
const STRENGTHENING = 11140001;

/**
 * Stands in the slot and in the published maximum; no other slot may hold more bound ingots, or
 * the note would be too low.
 */
const MOST_BOUND = 200;
/**
 * Weights add up to 1000, and the order gives the grades 1 to 8.
 */
const slots = [
  { item: [BOUND_INGOT, 20], weight: 240 },
  { item: [COPPER, 50_000], weight: 220 },
  { item: [STRENGTHENING, 10], weight: 200 },
  { item: [RUBY, 1], weight: 5 },
  { item: [COPPER, 200_000], weight: 120 },
  { item: [BOUND_INGOT, 60], weight: 130 },
  { item: [STRENGTHENING, 50], weight: 60 },
  { item: [BOUND_INGOT, MOST_BOUND], weight: 25 },
];
/**
 * Matched to slots by index, then published as item id and percentage in turn, rounded to two
 * decimals.
 */
const chances = chancesOf(slots);

/** Gifts that come and go; what they bring lights the entry, too. */
const COMING_AND_GOING = [180, 209, 211];
const fromPlan = opens({ 902340: { place: 23, uiName: "btn_caishen.png" } });

/**
 * Existing group members are kept and the three gift ids appended.
 */
export default {
  action_preview: fromPlan.action_preview,
  action_open: fromPlan.action_open.map((row) => ({ ...row, group: [...(row.group ?? []), ...COMING_AND_GOING] })),
  pay_reward_weight: slots.map((slot, i) => ({ grade: i + 1, ...slot })),
  pay_reward: [1, 5, 10, 20, 50].map((need, i) => ({
    grade: i + 1,
    need,
    rewards: [
      [BOUND_INGOT, 20 * (i + 1)],
      [COPPER, 20_000 * (i + 1)],
      [STRENGTHENING, 5 * (i + 1)],
    ],
  })),
  blend: [
    { id: 84001, note: "财神送礼最高可得的绑定元宝", numbers: [MOST_BOUND] },
    {
      id: 15005,
      note: "财神送礼的概率：道具与百分比",
      numbers: slots.flatMap(({ item: [id = 0] }, i) => [id, Number(((chances[i] ?? 0) * 100).toFixed(2))]),
    },
  ],
} satisfies Content;
