import { activityRows } from "../plan/activities";
import { festivalBrings } from "../plan/economy";
import type { Content } from "../table";

const [RANKING, BOSSES] = [86110, 61];
/** What each edition of the festival ranks. */
const editions = [902221, 902222] as const;

/** Places, and the points that they ask for. */
const TIERS = [
  [[1, 1], 200],
  [[2, 3], 150],
  [[4, 10], 80],
  [[11, 9999], 20],
] as const;

export default {
  ...activityRows({ 86000: { uiName: "btn_paihang.png" }, 86110: {} }),
  rank_type: editions.map((id) => ({
    ...{
      id,
      name: "盛典",
      lastRank: 1,
      ruleId: 902221,
      gameFuncId: BOSSES,
      namePicture: "resources/icon/rank/rank_bosses.png",
    },
  })),
  rank_email: editions.flatMap((rankType) =>
    TIERS.map(([rankRange, rankCondition], tier) => ({
      ...{ rankType, rankRange, rankCondition, rewards: festivalBrings.rank(tier + 1) },
    })),
  ),
  operation_text: editions.map((templateId) => ({ funcId: RANKING, templateId, texts: ["盛典排行", "积分"] })),
  rule_help: [
    {
      id: 902221,
      title: "盛典排行",
      text: "1. 盛典期间，每击败一名首领可得10积分。<br/>2. 全服校尉同榜竞技，达到积分方可占据对应名次。<br/>3. 每周一零点结算，奖励随信送达。",
    },
  ],
} satisfies Content;
