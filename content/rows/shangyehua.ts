/*
 * Sells three privilege tiers, each a purchase that brings a mount, ingots, daily items and more
 * attempts a day. One list of tiers feeds the privilege, its description and the recharge, joined
 * by rechargeId and by the tier's id.
 */
import { lookItem } from "../lookItem";
import { payBrings } from "../plan/economy";
import { opens } from "../plan/opens";
import type { Content } from "../table";

const [INGOT, BOUND_INGOT] = [90140001, 90240001];
const [PURPLE, RED, GOLD] = [504, 505, 506];
const FUNCTION = 71002;
const [CHOSEN_GEM, REFINING_STONE] = [31850001, 10240001];

/**
 * The order counts: the index goes into the recharge id, the product id and the daily gift. Moving
 * a tier would give it another one's purchase.
 */
const tiers = [
  {
    Id: PURPLE,
    name: "紫霄特权",
    yuan: 30,
    look: 31001,
    /** [purchase, how many more attempts a day] */
    nodes: [
      [63, 1],
      [64, 1],
    ],
    descList: ["立得座驾<span style='color:#c46bff'>踏雪乌驹</span>，永久相随", "灵宠副本、座驾副本每日次数+1"],
  },
  {
    Id: RED,
    name: "赤霞特权",
    yuan: 68,
    look: 31002,
    nodes: [[65, 2]],
    descList: ["立得座驾<span style='color:#f5424f'>九色神鹿</span>，永久相随", "尸潮古道每日次数+2"],
  },
  {
    Id: GOLD,
    name: "鎏金特权",
    yuan: 128,
    look: 31003,
    nodes: [
      [61, 1],
      [62, 1],
      [96, 1],
      [97, 1],
    ],
    descList: [
      "立得座驾<span style='color:#ffd592'>月影白虎</span>，永久相随",
      "聚宝、凝元、血魄、天眼试炼每日次数+1",
      "组队古墓、通灵副本每日次数+1",
    ],
  },
] as const;

/**
 * Counts from 0, so the tiers get 2301, 2302 and 2303 in both tables that use it.
 */
const rechargeId = (tier: number): number => 2301 + tier;

/**
 * The second tier costs 68 and brings 680 ingots at once, then 136 bound ingots, 4 refining stones
 * and 2 gems a day. The first two entries of payBrings are cut off, with the ingots and mount
 * listed in front instead; both tables must do this alike.
 */
export default {
  ...opens({ 37000: { place: 22, uiName: "btn_tequan.png" }, 71002: {} }),
  protagonist_privilege: tiers.map(({ Id, yuan, look, descList }, tier) => ({
    Id,
    rechargeId: rechargeId(tier),
    activeIdList: [look],
    descList,
    dailyAward: [
      [BOUND_INGOT, 2 * yuan],
      [REFINING_STONE, 2 + 2 * tier],
      [CHOSEN_GEM, 1 + tier],
    ],
    initResource: [[INGOT, yuan * 10], [lookItem(look), 1], ...payBrings(yuan, tier).slice(2)],
  })),
  privilege: tiers.map(({ Id, nodes }) => ({ level: Id, nodes })),
  recharge: tiers.map(({ name, yuan, look }, tier) => ({
    index: rechargeId(tier),
    name,
    productId: `protagonist_${tier}`,
    productName: name,
    price: yuan,
    rewards: [[INGOT, yuan * 10] as const, [lookItem(look), 1] as const, ...payBrings(yuan, tier).slice(2)],
  })),
  function_effect: [
    { funcId: FUNCTION, id: 31001, words: ["紫气东来，座驾随行"] },
    {
      funcId: FUNCTION,
      id: 31003,
      words: ["每领取7日，第7日奖励翻倍", "已领取"],
      step: 1,
      goal: 7,
      conditions: [[1, 7]],
    },
  ],
} satisfies Content;
