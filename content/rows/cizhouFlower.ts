/*
 * Sets up the giving of roses: a shop that sells them, two ranking periods for those who receive
 * them, and rewards for those who helped most. The tiers table drives both sorts of ranking mail,
 * with one threshold for receivers and a lower one for helpers. Receivers' rewards come from
 * festivalBrings, helpers' are worked out here.
 */
import { festivalItems } from "../festivals";
import { activityRows } from "../plan/activities";
import { festivalBrings } from "../plan/economy";
import type { Content } from "../table";

const { rose, stones, wish, badge } = festivalItems;
/**
 * SHOP joins the opened activity, the goods and both rankings, and RULE joins the rankings to
 * their help text.
 */
const [ENTRY, RECEIVED, SHOP, TEXTS, RULE] = [88000, 88010, 88040, 88050, 20913];
const BOUND_INGOT = 90240001;
/**
 * Each half of the week has its own ranking and its own full set of four reward tiers.
 */
const HALVES = [8611007, 8611008] as const;
const HELPERS = 902250;
/**
 * Goods are numbered from here by their place, 8,804,001 to 8,804,003, so a new one belongs at the
 * end if the old ids are to stay.
 */
const GOODS = 8_804_000;

/** Places, what they ask of receivers, and what of the best helpers. */
const tiers = [
  [[1, 1], 300, 100],
  [[2, 3], 150, 50],
  [[4, 10], 60, 20],
  [[11, 9999], 10, 5],
] as const;

/**
 * Item, count, currency, price and limit. The bigger bundles are cheaper: a rose costs 10 alone,
 * 9.5 among ten and about 8.97 among 99.
 */
const goods = [
  [rose, 1, BOUND_INGOT, 10, 0],
  [rose, 10, BOUND_INGOT, 95, 0],
  [rose, 99, BOUND_INGOT, 888, 0],
] as const;

/**
 * Tiers count from 0 here, but festivalBrings.rank is given them from 1. Helpers get stones[2],
 * stones[1], then stones[0] twice, since Math.max stops the index at 0; with them come 10, 8, 6
 * and 4 wishes and 20, 16, 12 and 8 badges. A fifth tier would still be positive, but a sixth
 * would bring no wishes.
 */
export default {
  ...activityRows({ [ENTRY]: { place: 33, uiName: "btn_xianhuachuanqing.png" }, [RECEIVED]: {}, [SHOP]: {} }),
  operation_text: [{ funcId: TEXTS, templateId: -1, texts: ["玫瑰", "玫瑰", "玫瑰"] }],
  operation_exchange: goods.map(([item, count, currency, price, limit], i) => ({
    id: GOODS + i + 1,
    func: SHOP,
    type: 1,
    item: [[item, count]] as const,
    cost: [[currency, price]] as const,
    limit,
  })),
  rank_type: HALVES.map((id) => ({
    id,
    name: "鲜花",
    ruleId: RULE,
    gameFuncId: SHOP,
    namePicture: "resources/icon/rank/rank_flowers.png",
  })),
  rank_email: [
    ...HALVES.flatMap((rankType) =>
      tiers.map(([rankRange, rankCondition], tier) => ({
        rankType,
        rankRange,
        rankCondition,
        rewards: festivalBrings.rank(tier + 1),
      })),
    ),
    ...tiers.map(([rankRange, , rankCondition], tier) => ({
      rankType: HELPERS,
      rankRange,
      rankCondition,
      rewards: [
        [stones[Math.max(0, 2 - tier)] ?? stones[0], 5],
        [wish, 10 - 2 * tier],
        [badge, 20 - 4 * tier],
      ] as const,
    })),
  ],
  blend: [
    {
      id: 26014,
      note: "号召赠送的话",
      texts: ["求[0]一朵，情义常在！", "谁送我[0]，我陪谁下墓！", "鲜花榜冲刺，求[0]支援！"],
    },
  ],
  rule_help: [
    {
      id: RULE,
      title: "鲜花传情",
      text: "1. 每周分两期：周一至周三，周四至周日，各自排名。<br/>2. 收到的玫瑰越多，排名越高；全服校尉同榜。<br/>3. 上榜者头号助力之人，亦有奖励随信送达。",
    },
  ],
} satisfies Content;
