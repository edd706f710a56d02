/*
 * Describes a carnival in which deeds and packs bring tokens, and tokens buy five boxes. The short
 * lists of deeds, packs and boxes are widened into rows, with amounts and ids computed from the
 * place in the list. TOKEN links the tables: tasks, packs, rebates and ranks give it, and the
 * boxes and the last small pack take it.
 */
import { itemIcon } from "../pictures/items";
import { activityRows } from "../plan/activities";
import { BURIED_CHEST, CHOSEN_GEM, payBrings, REFINING_STONE, SCROLL_OF_WISDOM } from "../plan/economy";
import type { Content } from "../table";

/**
 * The five rounds of one deed bring 4 + 6 + 8 + 10 + 12 = 40 tokens, so the four deeds bring 160.
 * All five boxes together cost 300, and the rest has to come from packs, rebates or ranks.
 */
const [BOUND_INGOT, TOKEN] = [90240001, 18242403];
/**
 * Joins the rank rows to their rewards, which shrink by tier: 80 tokens, 4 chests and 1000 ingots
 * at the top, 20, 1 and 250 at the end. A fifth tier would get zeros.
 */
const RANKING = 33554432;
/**
 * The pack with id 9 points to the recharge row by this number. Both rows spell out the same
 * rewards, so change them together.
 */
const PRODUCT = 2410;

/** [deed, text, how often in each round, where] */
const deeds = [
  ["kill", "击败怪物", [100, 200, 400, 600, 1000], 46],
  ["gate", "闯过关卡", [2, 3, 5, 8, 10], 46],
  ["boss", "击败首领", [1, 2, 3, 5, 8], 61],
  ["strengthen", "强化装备", [5, 10, 20, 30, 50], 17],
] as const;

/** [name, cost, limit] */
const packs = [
  ["每周免费礼", [0, 0], 1],
  ["寻访小礼", [BOUND_INGOT, 60], 5],
  ["寻访大礼", [BOUND_INGOT, 200], 3],
  ["寻访宝匣", [TOKEN, 20], 3],
] as const;
/**
 * The place sets the price, from 20 to 100 tokens. As condition is i and ids start at 1, it equals
 * the id of the box before, and 0 for the first.
 */
const boxes = ["青铜匣", "白银匣", "赤金匣", "紫玉匣", "龙纹匣"];

/**
 * Task ids are ten times the round plus the deed's index: the third round of "boss" is 32, needs 3
 * and brings 8 tokens and 60 ingots. Ten deeds fit before ids collide. A pack whose cost is 0 gets
 * an empty costItem.
 */
export default {
  ...activityRows({
    902440: { place: 51, uiName: "btn_jianianhua.png" },
    902441: {},
    902442: {},
    902443: {},
    902444: {},
    902446: {},
  }),
  item_material: [
    {
      id: TOKEN,
      name: "寻访令",
      desc: "嘉年华期间所得，可逐一兑换五匣珍宝。",
      stack: 9999,
      icon: itemIcon("token"),
      quality: 4,
      getWays: [500],
    },
  ],
  carnival_task: deeds.flatMap(([deed, text, needs, jump], i) =>
    needs.map((need, before) => ({
      id: 10 * (before + 1) + i,
      cycle: 1,
      round: before + 1,
      text: `${text}${need}次`,
      deed,
      need,
      jump,
      rewards: [[TOKEN, 4 + 2 * before] as const, [BOUND_INGOT, 20 * (before + 1)] as const],
    })),
  ),
  carnival_gift_pack: [
    ...packs.map(([name, cost, limit], i) => ({
      id: i + 1,
      name,
      buyLimit: [0, limit],
      costItem: cost[1] > 0 ? [cost] : [],
      award: [[TOKEN, 5 + 5 * i] as const, [REFINING_STONE, 10 * (i + 1)] as const, [CHOSEN_GEM, i + 1] as const],
    })),
    { id: 9, name: "寻访豪礼", buyLimit: [0, 2], rechargeId: PRODUCT, award: [[TOKEN, 60], ...payBrings(60)] },
  ],
  recharge: [
    {
      index: PRODUCT,
      name: "寻访豪礼",
      productId: "carnival_pack",
      productName: "寻访豪礼",
      price: 30,
      rewards: [[TOKEN, 60], ...payBrings(60)],
    },
  ],
  carnival_wubox: boxes.map((name, i) => ({
    id: i + 1,
    name,
    cost: [[TOKEN, 20 * (i + 1)]],
    condition: i,
    award: [
      [BURIED_CHEST, i + 1],
      [CHOSEN_GEM, 2 * (i + 1)],
      [SCROLL_OF_WISDOM, 20 * (i + 1)],
    ],
  })),
  carnival_rebate: [100, 300, 600, 1000].map((need, i) => ({
    id: i + 1,
    need,
    award: [[BOUND_INGOT, 50 * (i + 1)] as const, [TOKEN, 5 * (i + 1)] as const],
  })),
  rank_type: [{ id: RANKING, name: "寻访嘉年华", gameFuncId: 902441 }],
  rank_email: [
    [1, 1, 150],
    [2, 3, 100],
    [4, 10, 60],
    [11, 50, 20],
  ].map(([first = 0, last = 0, rankCondition], i) => ({
    rankType: RANKING,
    rankRange: [first, last],
    rankCondition,
    rewards: [[TOKEN, 80 - 20 * i] as const, [BURIED_CHEST, 4 - i] as const, [BOUND_INGOT, 1000 - 250 * i] as const],
  })),
} satisfies Content;
