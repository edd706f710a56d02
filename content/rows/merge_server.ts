/*
 * Builds the tables of an event that revolves around one key item: a treasure draw, a wheel, pay
 * rebates, gift packs, shared tasks with milestones, a fund and a ranking. The prize pools are
 * constants worked out once when the module loads, and several tables read the same ones. The draw
 * takes a key as its price, while most of the other tables hand keys out, so a change to key
 * counts in one table shifts the worth of the rest.
 */
import { itemIcon } from "../pictures/items";
import { activityRows } from "../plan/activities";
import {
  BURIED_CHEST,
  CHOSEN_GEM,
  payBrings,
  REFINING_STONE,
  SCROLL_OF_WISDOM,
  STRENGTHENING_STONE,
} from "../plan/economy";
import { rankedLines } from "../rankedLines";
import type { Content } from "../table";

/**
 * KEY gets its own item row below, and the draw's condition asks for one of it.
 */
const [BOUND_INGOT, COPPER, KEY] = [90240001, 90330001, 18242401];
/**
 * Ties the ranking's own row to its mail rewards; both must carry the same number.
 */
const RANKING = 35;
/**
 * Tasks take ids 1 to 5 and milestones 11 to 15 in the same table, so an eleventh task would
 * collide with the first milestone.
 */
const [TASK, MILESTONE] = [1, 2];
/**
 * The purchase brings ten times this in bound ingots, 980. The daily rewards grow from it too:
 * `payBrings` gets 98 on day 1, 196 on day 4 and 294 on day 7.
 */
const FUND_PRICE = 98;
/**
 * One fund row for each day. Keys run from 2 to 8, which makes 35 over the whole week.
 */
const WEEK = 7;
/**
 * Upper end of the second luck grade. The grades 0 to 49 and 50 to 100 adjoin without a gap, and
 * both use the same pools.
 */
const LUCK = 100;

const looks = rankedLines.map(({ prize }) => prize);
/**
 * Skips the first prize and takes the second to the sixth, one piece each; a shorter list simply
 * yields fewer.
 */
const special = looks.slice(1, 6).map((itemId) => [itemId, 1] as const);
/** Two are chosen for each draw: as many can be won without end. */
const big = [
  [BURIED_CHEST, 5, 3],
  [CHOSEN_GEM, 10, 0],
  [BOUND_INGOT, 2000, 1],
  [REFINING_STONE, 200, 0],
] as const;
/**
 * Item, count and weight. The weights add up to 1000; the wheel adds 80 and 10 of its own, so
 * there the total is 1090. The wheel also numbers these entries from 1 and then goes on with fixed
 * ids 7 and 8, so a seventh entry here would need those moved.
 */
const usual = [
  [STRENGTHENING_STONE, 20, 300],
  [SCROLL_OF_WISDOM, 10, 250],
  [REFINING_STONE, 8, 200],
  [COPPER, 100_000, 150],
  [CHOSEN_GEM, 1, 60],
  [BOUND_INGOT, 100, 40],
] as const;
/**
 * The same prizes without their weight, for display.
 */
const shown = usual.map(([itemId, count]) => [itemId, count] as const);

/** [what, deed, how often, points, where] */
const tasks = [
  ["全帮击败怪物", "kill", 2000, 200, 46],
  ["全帮闯过关卡", "gate", 60, 200, 46],
  ["全帮击败首领", "boss", 30, 300, 61],
  ["全帮强化装备", "strengthen", 200, 150, 17],
  ["全帮通关副本", "copy", 30, 250, 341],
] as const;

/**
 * Mail rewards shrink by place: the fourth range gets 3 chests, 10 keys and 450 bound ingots. A
 * fifth range would come to 0 keys, so the formula has to change before one is added.
 */
export default {
  ...activityRows({
    902460: { place: 53, uiName: "btn_hefu.png" },
    902461: {},
    902462: {},
    902463: {},
    902464: {},
    902465: {},
    902466: {},
    902467: {},
    902468: {},
    902469: {},
    902470: {},
    902472: {},
    902473: {},
    902474: {},
  }),
  item_material: [
    {
      id: KEY,
      name: "寻宝钥匙",
      desc: "开启合服宝库的钥匙，每把可寻宝一次。",
      stack: 9999,
      icon: itemIcon("token"),
      quality: 5,
      getWays: [500],
    },
  ],
  merge_xunbao: [
    [0, 49],
    [50, LUCK],
  ].map((grade, i) => ({
    id: i + 1,
    grade,
    awardShow1: special,
    awardShow2: shown,
    specialAward: special,
    bigAward: big,
    award: usual,
  })),
  merge_xunbao_oper: [{ id: 1, condition: [KEY, 1] }],
  merge_rebate: [5, 20, 50, 100, 200].map((need, i) => ({
    id: i + 1,
    type: 1,
    need,
    award: [[KEY, 2 * (i + 1)] as const, [CHOSEN_GEM, i + 1] as const],
  })),
  merge_turn: [
    ...usual.map(([itemId, count, weight], i) => ({ id: i + 1, reward: [[itemId, count] as const], weight })),
    { id: 7, reward: [[KEY, 3]], weight: 80 },
    // It brings what the player wishes for.
    { id: 8, reward: [], weight: 10 },
  ],
  merge_gift: [
    { id: 1, name: "每周福利", price: 0, limit: 1, award: [[KEY, 3]] },
    { id: 2, name: "寻宝补给", price: 60, limit: 10, award: [[KEY, 5], ...payBrings(6)] },
    { id: 3, name: "寻宝大礼", price: 300, limit: 5, award: [[KEY, 30], ...payBrings(30, 1)] },
    { id: 4, name: "锦鲤豪礼", price: 980, limit: 3, award: [[KEY, 110], ...payBrings(100, 2)] },
  ],
  family_challenge: [
    ...tasks.map(([what, deed, target, specialReward, jumpfunc], i) => ({
      id: i + 1,
      kind: TASK,
      describe: `${what}${target}次`,
      target,
      specialReward,
      jumpfunc,
      deed,
      reward: [[BOUND_INGOT, 60] as const, [KEY, 1] as const],
    })),
    ...[200, 600, 1200, 2000, 3000].map((specialReward, i) => ({
      id: 11 + i,
      kind: MILESTONE,
      describe: `帮会积分达到${specialReward}`,
      specialReward,
      reward: [[KEY, 2 * (i + 1)] as const, [BOUND_INGOT, 100 * (i + 1)] as const, [CHOSEN_GEM, i + 1] as const],
    })),
  ],
  recharge: [
    {
      index: 2402,
      name: "合服投资",
      productId: "merge_fund",
      productName: "合服投资",
      price: FUND_PRICE,
      rewards: [[BOUND_INGOT, 10 * FUND_PRICE]],
    },
  ],
  pay_tier: Array.from({ length: WEEK }, (_, before) => ({
    event: "mergeFund",
    id: before + 1,
    days: before + 1,
    limit: 1,
    rewards: [[KEY, 2 + before] as const, ...payBrings(FUND_PRICE * (1 + before / 3), before)],
  })),
  rank_type: [{ id: RANKING, name: "合服寻宝", ruleId: 769, gameFuncId: 902468 }],
  rank_email: [
    [1, 1, 500],
    [2, 3, 300],
    [4, 10, 150],
    [11, 50, 50],
  ].map(([first = 0, last = 0, rankCondition], i) => ({
    rankType: RANKING,
    rankRange: [first, last],
    rankCondition,
    rewards: [[BURIED_CHEST, 6 - i] as const, [KEY, 40 - 10 * i] as const, [BOUND_INGOT, 1500 - 350 * i] as const],
  })),
  blend: [{ id: 773001, note: "合服心愿转盘：1次与10次的元宝价格", numbers: [60, 540] }],
  rule_help: [
    {
      id: 769,
      title: "合服寻宝",
      text: "1. 先选定一件特奖与两件大奖，再以钥匙寻宝。<br/>2. 每次寻宝幸运值加1，满值必得所选特奖，随后重新累积。<br/>3. 每次寻宝得10积分，每周一零点按积分排行，奖励随信送达。",
    },
  ],
} satisfies Content;
