/*
 * Sells one purchase and lists a reward for each promotion era from stage 101 on. The eras come
 * from the promotion levels in `born`, so new levels there add rows here.
 */
import { opens } from "../plan/opens";
import type { Content } from "../table";
import born from "./born";

/**
 * The purchase rewards and row 49001 repeat the same items and counts; change both together.
 */
const [INGOT, BOUND_INGOT, CHOSEN_GEM, CHEST, SCROLL, STONE] = [
  90140001, 90240001, 31850001, 31950001, 20230001, 10120001,
];
const [CAT, PRICE] = [4, 68];
/**
 * Lower eras are dropped. Era 101 brings 150 ingots, era 200 brings 200.
 */
const FIRST_STAGE = 101;

export default {
  ...opens({ 73010: {} }),
  money_cat: born.promotion
    .map(({ level }) => level)
    .filter((era) => era >= FIRST_STAGE)
    .map((era) => ({ era, rewards: [[INGOT, 100 + 50 * Math.floor(era / 100)]] })),
  recharge: [
    {
      index: CAT,
      name: "招财猫",
      productId: "money_cat",
      productName: "招财猫",
      price: PRICE,
      rewards: [
        [BOUND_INGOT, 680],
        [CHOSEN_GEM, 3],
        [CHEST, 2],
        [SCROLL, 30],
        [STONE, 100],
      ],
      firstBonus: [[INGOT, PRICE * 10]],
    },
  ],
  blend: [
    {
      id: 49001,
      note: "招财猫购买即得：道具与数量",
      numbers: [BOUND_INGOT, 680, CHOSEN_GEM, 3, CHEST, 2, SCROLL, 30, STONE, 100],
    },
  ],
} satisfies Content;
