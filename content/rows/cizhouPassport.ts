/*
 * Makes the rows of a festival pass: a reward for buying it, three rewards for numbers of finished
 * tasks, and the eight tasks themselves. The purchase is described twice, as a row of the pass and
 * as a product to recharge, and both use the same id and the same list of rewards.
 */
import { festivalItems, forEditions } from "../festivals";
import { activityRows } from "../plan/activities";
import type { Content } from "../table";

const { stones, wish, incense, badge } = festivalItems;
/**
 * PRODUCT is both the rechargeID of the pass and the index of the recharge row, so the two must
 * stay equal.
 */
const [PASSPORT, PRODUCT] = [902225, 2201];
const [BOUND_INGOT, CHOSEN_GEM, CHEST] = [90240001, 31850001, 31950001];
/**
 * The groups take types from 1 up, which leaves 0 free for the purchase.
 */
const OF_PURCHASE = 0;

const ofPurchase = [
  [stones[2], 10],
  [CHEST, 5],
  [CHOSEN_GEM, 10],
  [badge, 50],
] as const;

/** Finished tasks, and what they bring together. */
const groups = [
  [3, [[stones[1], 10] as const, [BOUND_INGOT, 300] as const]],
  [5, [[wish, 20] as const, [CHOSEN_GEM, 8] as const]],
  [8, [[stones[2], 15] as const, [CHEST, 8] as const, [incense, 30] as const]],
] as const;

/**
 * There are eight tasks and the last group asks for eight, so with one task fewer its reward would
 * be out of reach. The texts keep their {0}, unlike the trials of the draws, where it is filled in
 * beforehand.
 */
const tasks = [
  ["盛典期间通过{0}道关卡", "gate", 10, 46],
  ["盛典期间击败{0}名首领", "boss", 20, 61],
  ["盛典期间击败{0}只凶物", "kill", 1000, 46],
  ["盛典期间完成副本{0}次", "copy", 15, 341],
  ["盛典期间强化装备{0}次", "strengthen", 30, 104],
  ["盛典期间鉴宝{0}次", "festivalEgg", 20, 86003],
  ["盛典期间许愿{0}次", "festivalWish", 20, 86002],
  ["盛典期间消耗{0}元宝", "spend", 1000, 75],
] as const;

/**
 * Tasks at even places bring 5 plain stones, the others 5 wishes. All eight together give 80
 * badges, 640 bound ingots, 20 stones and 20 wishes.
 */
export default {
  ...activityRows({ [PASSPORT]: {} }),
  operation_bible: forEditions([
    { type: OF_PURCHASE, rechargeID: PRODUCT, award: ofPurchase },
    ...groups.map(([need, award], i) => ({ type: i + 1, nodes: [[1, need]], award })),
  ]),
  operation_bible_task: forEditions(
    tasks.map(([text, deed, need, jump], i) => ({
      text,
      deed,
      need,
      jump,
      award: [[badge, 10] as const, [i % 2 === 0 ? stones[0] : wish, 5] as const, [BOUND_INGOT, 80] as const],
    })),
  ),
  blend: [{ id: PASSPORT, note: "宝典任务直接完成的元宝", numbers: [60] }],
  recharge: [
    {
      index: PRODUCT,
      name: "探险宝典",
      productId: "festival_passport",
      productName: "探险宝典",
      price: 98,
      rewards: ofPurchase,
    },
  ],
} satisfies Content;
