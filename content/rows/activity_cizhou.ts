/*
 * Lays out a festival with two ranked editions: texts, payment rewards, a purchase, and rankings
 * with their letters. The editions are crossed with TIERS, giving each its own rank type and four
 * letters, while both point to one rules text under 902221.
 */
import { EDITIONS, festivalItems } from "../festivals";
import { activityRows } from "../plan/activities";
import { festivalBrings } from "../plan/economy";
import type { Content } from "../table";

/**
 * RANKING is also written out as the key 86110 in activityRows, so the two must change together.
 */
const [RANKING, DROPS, EGG, COLLECTIBLE] = [86110, 902229, 86003, 2202];
/**
 * The payment rewards pick a stone by id % 3, so id 1 starts with stones[1] and id 3 gets
 * stones[0]. Id 7 brings stones[1], incense, a chest and 200 bound ingots.
 */
const { badge, stones, wish, incense } = festivalItems;
const [BOUND_INGOT, CHEST] = [90240001, 31950001];
/** What each edition of the festival ranks. */
const editions = [902221, 902222] as const;

/** Places, and the points that they ask for. */
const TIERS = [
  [[1, 1], 200],
  [[2, 3], 150],
  [[4, 10], 80],
  [[11, 9999], 20],
] as const;

/**
 * In replaceParam the part before the first # is the text, and the item ids after it stand in the
 * order of {0} to {3}.
 */
export default {
  ...activityRows({ 86000: { uiName: "btn_paihang.png" }, 86110: {}, [DROPS]: {}, 902235: {}, 902236: {} }),
  operation_skin: EDITIONS.map((_, skinId) => ({
    skinId,
    funcId: DROPS,
    param: "labDesc",
    replaceParam: `盛典期间，击败任意首领<br/>均有机会额外获得<br/>{0}　{1}<br/>{2}　{3}#${[badge, stones[0], wish, incense].join("#")}`,
  })),
  operation_fitst_day_pay: [1, 2, 3, 4, 5, 6, 7].map((id) => ({
    id,
    award: [
      [stones[id % 3] ?? stones[0], 5],
      [id % 2 === 0 ? wish : incense, 10],
      [CHEST, 1],
      [BOUND_INGOT, 60 + 20 * id],
    ] as const,
  })),
  recharge: [
    {
      index: COLLECTIBLE,
      name: "一元珍藏",
      productId: "festival_treasure",
      productName: "一元珍藏",
      price: 1,
      rewards: [[18850006, 1]],
    },
  ],
  rank_type: editions.map((id) => ({
    id,
    name: "盛典",
    lastRank: 1,
    ruleId: 902221,
    gameFuncId: EGG,
    namePicture: "resources/icon/rank/rank_festival.png",
  })),
  rank_email: editions.flatMap((rankType) =>
    TIERS.map(([rankRange, rankCondition], tier) => ({
      rankType,
      rankRange,
      rankCondition,
      rewards: festivalBrings.rank(tier + 1),
    })),
  ),
  operation_text: editions.map((templateId) => ({
    funcId: RANKING,
    templateId,
    texts: ["盛典排行", "次数", "次数达到#0#可上榜", "次数达#0#上榜"],
  })),
  rule_help: [
    {
      id: 902221,
      title: "盛典排行",
      text: "1. 盛典期间，鉴宝、许愿、祈福每进行一次计一次。<br/>2. 全服校尉同榜竞技，达到次数方可占据对应名次。<br/>3. 每周一零点结算，奖励随信送达。",
    },
  ],
} satisfies Content;
