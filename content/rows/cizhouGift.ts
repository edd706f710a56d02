/*
 * Prepares the festival's login rewards, gift packs and rebates as plain lists and passes each
 * through forEditions. Login days make two rows each, one for VIP 1 and one for VIP 5, with
 * amounts that grow by the day. Rebates cross three types with five thresholds, and the three
 * texts stand in the same order as those types.
 */
import { EDITIONS, festivalItems, forEditions } from "../festivals";
import { activityRows } from "../plan/activities";
import type { Content } from "../table";

const { stones, wish, incense, badge, foods, refiner, card } = festivalItems;
const [COPPER, BOUND_INGOT, INGOT] = [90330001, 90240001, 90140001];
const [CHOSEN_GEM, CHEST, SCROLL] = [31850001, 31950001, 20230001];
/**
 * The names follow the order of stones, so a change of order there changes what the days and packs
 * bring. On day 7 the VIP 1 row has 10 plain stones, and the VIP 5 row has 9 rare ones and 3
 * chests.
 */
const [PLAIN, FINE, RARE] = stones;

/** What each of the seven days brings; the fifth level of VIP gets as much again. */
const days = [1, 2, 3, 4, 5, 6, 7].flatMap((day) => [
  {
    day,
    vip: 1,
    award: [
      [day % 2 === 0 ? FINE : PLAIN, 3 + day],
      [wish, 2 + day],
      [card, 4 + day],
      [COPPER, 20_000 * day],
    ] as const,
  },
  {
    day,
    vip: 5,
    award: [
      [day === 7 ? RARE : FINE, 2 + day],
      [CHEST, Math.ceil(day / 3)],
    ] as const,
  },
]);

/**
 * The welcome pack has no cost field at all, and just the last pack sets svipLimit.
 */
const gifts = [
  { name: "迎宾礼包", limitBuy: 1, award: [[PLAIN, 5] as const, [foods[0], 5] as const, [COPPER, 30_000] as const] },
  {
    name: "鉴宝礼包",
    limitBuy: 10,
    cost: [[BOUND_INGOT, 120]] as const,
    award: [[PLAIN, 6] as const, [FINE, 2] as const],
  },
  {
    name: "许愿礼包",
    limitBuy: 10,
    cost: [[BOUND_INGOT, 150]] as const,
    award: [[wish, 6] as const, [card, 10] as const, [SCROLL, 5] as const],
  },
  {
    name: "灵宠礼包",
    limitBuy: 5,
    cost: [[INGOT, 98]] as const,
    award: [[foods[1], 10] as const, [foods[2], 3] as const, [refiner, 2] as const],
  },
  {
    name: "盛典典藏礼包",
    limitBuy: 1,
    cost: [[INGOT, 388]] as const,
    award: [[RARE, 10] as const, [badge, 50] as const, [CHEST, 3] as const],
  },
  {
    name: "贵宾礼包",
    limitBuy: 2,
    svipLimit: 8,
    cost: [[INGOT, 688]] as const,
    award: [[RARE, 20] as const, [incense, 30] as const, [CHOSEN_GEM, 10] as const],
  },
];

/**
 * Type 1 brings stones[1], type 2 wishes and type 3 incense; a further type would fall back to
 * wishes. Amounts follow the place of the threshold and not its size: the third, 60, brings 6 of
 * the item, 3 gems and 180 bound ingots.
 */
const rebates = [1, 2, 3].flatMap((type) =>
  [10, 30, 60, 100, 200].map((condition, i) => ({
    type,
    condition,
    award: [
      [[stones[1], wish, incense][type - 1] ?? wish, 2 * (i + 1)] as const,
      [CHOSEN_GEM, i + 1] as const,
      [BOUND_INGOT, 60 * (i + 1)] as const,
    ],
  })),
);

export default {
  ...activityRows({ 86240: {}, 86120: {}, 86130: {} }),
  operation_login_reward: forEditions(days),
  operation_gift: forEditions(gifts),
  operation_rebate: forEditions(rebates),
  operation_text: EDITIONS.map((templateId) => ({ funcId: 86130, templateId, texts: ["鉴宝", "许愿", "祈福"] })),
} satisfies Content;
