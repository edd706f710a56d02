/*
 * Defines the daily spending ranking: its type, the rewards mailed for each range of places, and
 * the help text.
 */
import { payBrings } from "../plan/economy";
import { opens } from "../plan/opens";
import type { Content } from "../table";

/**
 * One id serves the ranking, its rule and its mail rows, so they change together.
 */
const RANKING = 902118;
/** The places, and the ingots without which nobody gets there. */
const tiers = [
  [[1, 1], 20_000],
  [[2, 2], 15_000],
  [[3, 3], 12_000],
  [[4, 10], 6000],
  [[11, 9999], 2000],
] as const;

/**
 * Rewards are valued at a sixtieth of the required spending: places 4 to 10 need 6000 and pass 100
 * to payBrings.
 */
export default {
  ...opens({ 213: {} }),
  rank_type: [
    {
      id: RANKING,
      name: "消费",
      ruleId: RANKING,
      gameFuncId: 75,
      namePicture: "resources/icon/rank/rank_spending.png",
    },
  ],
  rank_email: tiers.map(([rankRange, rankCondition], i) => ({
    rankType: RANKING,
    rankRange,
    rankCondition,
    rewards: payBrings(rankCondition / 60, i + 3),
  })),
  rule_help: [
    {
      id: RANKING,
      title: "消费榜",
      text: "1. 每日零点起统计当天消费的元宝，全服同榜。<br/>2. 消费达到对应数量方可占据名次。<br/>3. 次日零点结算，奖励随信送达。",
    },
  ],
} satisfies Content;
