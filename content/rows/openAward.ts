/*
 * Lays out a gift page of three tabs: two of bundles priced in ingots and a third of products
 * bought with money. Each product is written twice, as a row of the third tab and as a recharge
 * row; rechargeId and index join the two, and rewardsOf gives both the same goods.
 */
import { activityRows } from "../plan/activities";
import { BURIED_CHEST, CHOSEN_GEM, payBrings, REFINING_STONE, STRENGTHENING_STONE } from "../plan/economy";
import type { Content } from "../table";

const BOUND_INGOT = 90240001;
/**
 * Products take 2403, 2404 and 2405 by their position, so reordering them changes which index each
 * one has.
 */
const FIRST_PRODUCT = 2403;

/** [name, price in ingots or yuan, rebate] */
const pages = [
  [
    ["见面礼", 0, 100],
    ["锻造礼包", 60, 300],
    ["进阶礼包", 180, 400],
    ["宝石礼包", 300, 500],
  ],
  [
    ["次日礼包", 30, 300],
    ["首领礼包", 120, 400],
    ["寻宝礼包", 260, 500],
    ["将军礼包", 480, 600],
  ],
] as const;
/** For money. */
const products = [
  ["六元豪礼", 6, 500],
  ["壹佰豪礼", 98, 800],
  ["至尊豪礼", 198, 1000],
] as const;

/**
 * Three times the price goes to payBrings: the product for 98 passes 294, then adds 2 gems and 2
 * chests.
 */
const rewardsOf = (i: number) => [
  ...payBrings((products[i]?.[1] ?? 0) * 3, i),
  [CHOSEN_GEM, i + 1] as const,
  [BURIED_CHEST, i + 1] as const,
];

/**
 * Bundle ids come from tab and place: 11 to 14, then 21 to 24, leaving 31 onward to the products.
 * A bundle for 180 holds 230, 110 and 23 of its three items; prices stay multiples of ten so that
 * the counts are whole.
 */
export default {
  ...activityRows({ 27210: {}, 27220: {}, 27230: {} }),
  open_award: [
    ...pages.flatMap((page, i) =>
      page.map(([name, price, rebate], place) => ({
        id: 10 * (i + 1) + place + 1,
        flag: 1,
        tab: i + 1,
        name,
        price,
        rebate,
        rewards: [
          [BOUND_INGOT, 50 + price],
          [STRENGTHENING_STONE, 20 + price / 2],
          [REFINING_STONE, 5 + price / 10],
        ] as const,
      })),
    ),
    ...products.map(([name, , rebate], i) => ({
      id: 31 + i,
      flag: 1,
      tab: 3,
      name,
      rechargeId: FIRST_PRODUCT + i,
      rebate,
      rewards: rewardsOf(i),
    })),
  ],
  recharge: products.map(([name, price], i) => ({
    index: FIRST_PRODUCT + i,
    name,
    productId: `open_award_${i + 1}`,
    productName: name,
    price,
    rewards: rewardsOf(i),
  })),
} satisfies Content;
