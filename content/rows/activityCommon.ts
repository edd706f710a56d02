/*
 * Describes a weekly fair as table rows: one for each panel, and behind the panels tasks, draws,
 * rebates, packs, exchange, ranking and payments. A shared funcId ties a panel to its rows, and
 * numbered gives rows their ids by position. Two items circulate: tokens come from tasks, rebates,
 * payments and the reservation and are spent on draws, while badges come from packs and the
 * server-wide rebate and are spent in the exchange.
 */
import type { RedPoint } from "../../src/base/GameEvents";
import { itemIcon } from "../pictures/items";
import { activityRows } from "../plan/activities";
import { festivalBrings } from "../plan/economy";
import type { Content } from "../table";

/**
 * Each number serves as a key for activityRows, as panelId and templateId in shown, and as the
 * funcId of its rows, so a change here reaches them together. DRAW is also where the rebate rows
 * and the token item lead.
 */
const [TASKS, DRAW, REBATE, PACKS, EXCHANGE] = [902201, 902202, 902203, 902204, 902206];
/**
 * RANKING is at once the function, the rank type and the id of its rules text, so ruleId, rankType
 * and rule_help must go on sharing it. REBATE_OF_ALL puts its rows into the same table as REBATE,
 * and both count from 1, so a row there is known by funcId and id together. Its last step, 10,000
 * draws, brings 6 tokens, 20 badges and 200 bound ingots.
 */
const [RANKING, REBATE_OF_ALL] = [902205, 902207];
/**
 * Tokens and items of a payment step grow with its position, bound ingots with the money: the tier
 * of 328 gives 25 tokens, 5 chests and 656 bound ingots, the single payment of 68 gives 12 tokens,
 * 3 gems and 68.
 */
const [PAY_TIERS, SINGLE_PAYS, RESERVATION] = [902211, 902212, 902213];
/**
 * These two get their item rows at the end of the content; the items named next are merely
 * referred to by id.
 */
const [TOKEN, BADGE] = [18242201, 18242206];
const [COPPER, BOUND_INGOT, INGOT] = [90330001, 90240001, 90140001];
const [STRENGTHENING_STONE, REFINING_STONE, CHOSEN_GEM, CHEST, SCROLL] = [
  10120001, 10240001, 31850001, 31950001, 20230001,
];
/**
 * The kind also sets the tokens of a task, 3 for a daily one and 8 for a lasting one. The second
 * reward depends on position instead: copper at even indexes, bound ingots at odd ones, so
 * inserting a task swaps those after it.
 */
const [DAILY, LASTING] = [1, 2];
/**
 * Joins the pack's rechargeId to the index of the recharge row. That row takes its rewards from
 * packs[3], so the pack sold for money has to stay fourth in the list, or the payment would list
 * another pack's contents.
 */
const PACK_FOR_MONEY = 2203;

/** Where each task is done; 0 where there is nothing to go to. */
const tasks = [
  [DAILY, "今日通过{0}道关卡", "gate", 3, 46],
  [DAILY, "今日击败{0}名首领", "boss", 2, 61],
  [DAILY, "今日击败{0}只凶物", "kill", 100, 46],
  [DAILY, "今日强化装备{0}次", "strengthen", 5, 104],
  [LASTING, "角色达到{0}级", "level", 20, 46],
  [LASTING, "累计通过{0}道关卡", "gates", 40, 46],
  [LASTING, "盛会期间完成副本{0}次", "copy", 10, 341],
  [LASTING, "盛会期间击败{0}名首领", "boss", 15, 61],
  [LASTING, "盛会期间消耗{0}元宝", "spend", 500, 75],
] as const;

/**
 * The first pack names no price, the fourth names a rechargeId, and the rest a costItem in bound
 * ingots or ingots. Just the last two ask for a vip level.
 */
const packs = [
  {
    name: "见面礼",
    award: [
      [BADGE, 5],
      [COPPER, 20_000],
    ],
    buyLimit: [1, 1],
  },
  {
    name: "强化礼包",
    award: [
      [STRENGTHENING_STONE, 50],
      [BADGE, 5],
    ],
    costItem: [[BOUND_INGOT, 100]],
    buyLimit: [1, 5],
  },
  {
    name: "洗炼礼包",
    award: [
      [REFINING_STONE, 20],
      [SCROLL, 10],
      [BADGE, 8],
    ],
    costItem: [[INGOT, 128]],
    buyLimit: [1, 3],
  },
  {
    name: "盛会超值礼包",
    award: [
      [INGOT, 60],
      [CHEST, 2],
      [BADGE, 20],
    ],
    rechargeId: PACK_FOR_MONEY,
    buyLimit: [1, 2],
  },
  {
    name: "贵宾礼包",
    award: [
      [CHEST, 5],
      [CHOSEN_GEM, 3],
      [BADGE, 30],
    ],
    costItem: [[INGOT, 388]],
    buyLimit: [1, 2],
    vip: 5,
  },
  {
    name: "至尊礼包",
    award: [
      [CHEST, 10],
      [CHOSEN_GEM, 8],
      [BADGE, 60],
    ],
    costItem: [[INGOT, 888]],
    buyLimit: [1, 1],
    vip: 12,
  },
] as const;

/** Thirteen, in the order in which they lie on the board. */
const prizes = [
  [CHEST, 1, 200],
  [COPPER, 50_000, 900],
  [STRENGTHENING_STONE, 10, 1000],
  [SCROLL, 2, 900],
  [REFINING_STONE, 2, 900],
  [COPPER, 100_000, 500],
  [CHOSEN_GEM, 1, 400],
  [STRENGTHENING_STONE, 30, 500],
  [BOUND_INGOT, 20, 700],
  [SCROLL, 5, 500],
  [REFINING_STONE, 6, 500],
  [BOUND_INGOT, 60, 300],
  [CHOSEN_GEM, 3, 100],
] as const;

/** Some wait for another one. */
const exchange = [
  { num: 1, cost: [[BADGE, 10]], award: [[CHOSEN_GEM, 1]] },
  { num: 3, condition: 1, cost: [[BADGE, 20]], award: [[CHEST, 1]] },
  { num: 10, cost: [[BADGE, 5]], award: [[REFINING_STONE, 5]] },
  { num: 10, cost: [[BADGE, 5]], award: [[SCROLL, 5]] },
  { num: 2, cost: [[BADGE, 80]], award: [[CHEST, 5]] },
  { num: 1, condition: 5, cost: [[BADGE, 150]], award: [[CHOSEN_GEM, 20]] },
] as const;

/**
 * The panel's number doubles as its templateId, matching the one given to activityRows for the
 * same panel. A panel with a different template can't be made with this helper.
 */
const shown = (panelId: number, rp: RedPoint, funcName: string, nextUiName: string) => ({
  templateId: panelId,
  panelId,
  rp,
  funcName,
  nextUiName,
});
/**
 * The id is the position plus 1 and, like funcId, is written after the row's own fields and would
 * win over them. Conditions in exchange are such ids: the sixth offer waits for 5, the fifth.
 * Inserting an offer before those means adjusting the conditions.
 */
const numbered = <T extends object>(funcId: number, rows: readonly T[]) =>
  rows.map((row, i) => ({ ...row, funcId, id: i + 1 }));

/** A fair that comes back every week, with nothing but rows behind it. */
export default {
  ...activityRows({
    902200: { place: 30, uiName: "btn_xunfangshenghui.png", clientType: 1 },
    [TASKS]: { templateId: TASKS, clientType: 3 },
    [DRAW]: { templateId: DRAW, clientType: 6 },
    [REBATE]: { templateId: REBATE, clientType: 4 },
    [PACKS]: { templateId: PACKS, clientType: 5 },
    [RANKING]: { templateId: RANKING, clientType: 9 },
    [EXCHANGE]: { templateId: EXCHANGE, clientType: 10 },
    [REBATE_OF_ALL]: { templateId: REBATE_OF_ALL, clientType: 11 },
    [RESERVATION]: { place: 31, uiName: "btn_shenghuiyuyue.png", templateId: RESERVATION, clientType: 2 },
    902210: { place: 32, uiName: "btn_chongzhishenghui.png", clientType: 1 },
    [PAY_TIERS]: { templateId: PAY_TIERS, clientType: 8 },
    [SINGLE_PAYS]: { templateId: SINGLE_PAYS, clientType: 7 },
  }),
  activity_common_base: [
    shown(TASKS, "activityCommonTaskRP", "任务", "btn_shenghuirenwu"),
    shown(DRAW, "activityCommonDrawRP", "寻宝", "btn_shenghuixunbao"),
    shown(REBATE, "activityCommonRebateRP", "返利", "btn_shenghuifanli"),
    shown(PACKS, "activityCommonPackRP", "礼包", "btn_shenghuilibao"),
    shown(RANKING, "", "排行", "btn_shenghuipaihang"),
    shown(EXCHANGE, "activityCommonExchangeRP", "兑换", "btn_shenghuiduihuan"),
    shown(REBATE_OF_ALL, "activityCommonRebateOfAllRP", "全服", "btn_shenghuiquanfu"),
    shown(PAY_TIERS, "activityCommonPayRP", "累充", "btn_shenghuileichong"),
    shown(SINGLE_PAYS, "activityCommonSinglePayRP", "单充", "btn_shenghuidanchong"),
    shown(RESERVATION, "activityCommonStrategyRP", "预约", "btn_shenghuiyuyue"),
  ],
  activity_common_task: numbered(
    TASKS,
    tasks.map(([type, des, deed, need, jump], i) => ({
      type,
      des,
      deed,
      jump,
      nodes: [[[0], [need]]],
      reward: [
        [TOKEN, type === DAILY ? 3 : 8] as const,
        i % 2 === 0 ? ([COPPER, 30_000] as const) : ([BOUND_INGOT, 30] as const),
      ],
    })),
  ),
  activity_common_card: [
    {
      funcId: DRAW,
      pool: prizes,
      diamondPercent: [
        [INGOT, 10],
        [INGOT, 20],
        [INGOT, 50],
      ],
      diamondSkin: ["img_jiangchi10.png", "img_jiangchi20.png", "img_jiangchi50.png"],
      // As much as the pool holds at the least.
      bigaward: [
        [INGOT, 200, 60],
        [INGOT, 400, 25],
        [INGOT, 1000, 5],
      ],
      cost: [[TOKEN, 1]],
      luckyPool: 100,
      porgress: "幸运值满时，下次寻宝必得奖池大奖",
    },
  ],
  activity_common_rebate: [
    ...numbered(
      REBATE,
      [10, 30, 60, 100, 200].map((num, i) => ({
        num,
        des: "累计寻宝{0}次",
        jump: DRAW,
        reward: [[TOKEN, 2 + 2 * i] as const, [CHOSEN_GEM, 1 + i] as const, [COPPER, 50_000 * (i + 1)] as const],
      })),
    ),
    ...numbered(
      REBATE_OF_ALL,
      [1000, 3000, 6000, 10_000].map((num, i) => ({
        num,
        des: "全服累计寻宝{0}次",
        jump: DRAW,
        reward: [[TOKEN, 3 + i] as const, [BADGE, 5 + 5 * i] as const, [BOUND_INGOT, 50 * (i + 1)] as const],
      })),
    ),
  ],
  activity_common_rank: [{ funcId: RANKING, rankType: RANKING, valueName: "寻宝次数" }],
  rank_type: [
    {
      id: RANKING,
      name: "寻宝",
      lastRank: 1,
      ruleId: RANKING,
      gameFuncId: DRAW,
      namePicture: "resources/icon/rank/rank_fair.png",
    },
  ],
  rank_email: (
    [
      [[1, 1], 120],
      [[2, 3], 80],
      [[4, 10], 40],
      [[11, 9999], 10],
    ] as const
  ).map(([rankRange, rankCondition], tier) => ({
    rankType: RANKING,
    rankRange,
    rankCondition,
    rewards: festivalBrings.rank(tier + 1),
  })),
  rule_help: [
    {
      id: RANKING,
      title: "盛会排行",
      text: "1. 盛会期间，翻牌寻宝的次数即为排行数值。<br/>2. 全服校尉同榜竞技，达到次数方可占据对应名次。<br/>3. 每周一零点结算，奖励随信送达。",
    },
  ],
  activity_common_pay: numbered(
    PAY_TIERS,
    [6, 28, 68, 198, 328].map((money, i) => ({
      money,
      des: "累计充值{0}元",
      award: [[TOKEN, 5 * (i + 1)] as const, [CHEST, i + 1] as const, [BOUND_INGOT, 2 * money] as const],
    })),
  ),
  activity_common_single_pay: numbered(
    SINGLE_PAYS,
    [6, 28, 68, 198].map((money, i) => ({
      money,
      count: i % 2 === 0 ? 3 : 1,
      des: "单笔充值{0}元",
      award: [[TOKEN, 4 * (i + 1)] as const, [CHOSEN_GEM, i + 1] as const, [BOUND_INGOT, money] as const],
    })),
  ),
  activity_common_strategy: [
    {
      funcId: RESERVATION,
      mainFuncId: 902210,
      picture: "bg_yuyue.jpg",
      reward: [
        [TOKEN, 10],
        [BOUND_INGOT, 100],
        [CHEST, 1],
      ],
    },
  ],
  activity_common_pack: numbered(PACKS, packs),
  activity_common_carnival: numbered(EXCHANGE, exchange),
  item_material: [
    {
      id: TOKEN,
      name: "寻宝令",
      stack: 9999,
      quality: 4,
      icon: itemIcon("token"),
      funcId: DRAW,
      desc: "寻访盛会中寻宝的凭证，由盛会任务与礼包获得。",
    },
    {
      id: BADGE,
      name: "盛会徽记",
      stack: 9999,
      quality: 4,
      icon: itemIcon("medal"),
      funcId: EXCHANGE,
      desc: "寻访盛会的信物，可在盛会兑换中换取珍宝。",
    },
  ],
  recharge: [
    {
      index: PACK_FOR_MONEY,
      name: "盛会超值礼包",
      productId: "fair_pack",
      productName: "盛会超值礼包",
      price: 6,
      rewards: packs[3].award,
    },
  ],
} satisfies Content;
