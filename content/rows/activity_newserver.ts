/*
 * Makes the offers of a server's first fourteen days, when seven ranked lines take two days each.
 * The first entries of rankedLines become sprints, sprints become days, and from each day come
 * four goals and ten goods, which share one table and are told apart by page. Gifts are made per
 * sprint, with ids built on the line's type, so the types must differ. A fund with seven daily
 * rewards stands beside this.
 */
import { activityRows } from "../plan/activities";
import { BURIED_CHEST, payBrings } from "../plan/economy";
import { rankedLines } from "../rankedLines";
import type { Content } from "../table";

const BOUND_INGOT = 90240001;
const CHOSEN_GEM = 31850001;
const FUND_PRICE = 98;
/**
 * Counts the daily rewards of the fund, not the sprints, though the number is the same. The amount
 * handed to payBrings grows from 98 on the first day to 294 on the last, three times the price.
 */
const WEEK = 7;
const SPRINTS = 7;
const [GOALS, GOODS] = [1, 2];
const [BY_LEVEL, BY_RANK] = [1, 2];
const CLEARING = 46;

const sprints = rankedLines.slice(0, SPRINTS);
/** Partners rise by levels, all others by ranks: what counts as a step there. */
const stepOf = (type: number): number => (type === 1 ? 5 : 1);
/** The two days of each sprint, with its line. */
const days = sprints.flatMap((line, i) => [
  { day: 2 * i + 1, line, isSecond: 0 },
  { day: 2 * i + 2, line, isSecond: 1 },
]);
/**
 * Swaps the word for power with the word for rank, since goals and goods ask for a rank; a name
 * without it stays as it is.
 */
const nameOf = ([name]: readonly [string, number]): string => name.replace("战力", "阶级");

const goals = days.flatMap(({ day, line, isSecond }) => {
  const { type, task, material, funcId } = line;
  // On a line's second day the steps move up by one: 1, 2, 3 become 2, 3, 4, and for type 1 they
  // go from 5, 10, 15 to 10, 15, 20.
  const ranks = [1, 2, 3].map((step) => (step + isSecond) * stepOf(type));
  const level = 15 + 3 * day;
  return [
    {
      id: 100 * day + 1,
      page: GOALS,
      serverDay: day,
      type: BY_LEVEL,
      condition: [[[BY_LEVEL], [level]]],
      describe: `等级达到${level}级`,
      jump: CLEARING,
      limit: 1,
      items: [[BOUND_INGOT, 30 + 5 * day] as const, [CHOSEN_GEM, 1] as const],
    },
    ...ranks.map((rank, i) => ({
      id: 100 * day + 2 + i,
      page: GOALS,
      serverDay: day,
      type: BY_RANK,
      condition: [[[BY_RANK], [rank]]],
      describe: `${nameOf(task)}达到${rank}级`,
      jump: funcId,
      limit: 1,
      items: [[material, 20 * (i + 1)] as const, [BOUND_INGOT, 40 * (i + 1)] as const],
    })),
  ];
});

/** Each shelf has more of what is ranked, and better things beside it. */
const goods = days.flatMap(({ day, line: { type, task, material }, isSecond }) =>
  [1, 2, 3].flatMap((shelf) => {
    // The same sum as in goals, so a shelf unlocks at the rank that the goal of the same number
    // asks for.
    const rank = (shelf + isSecond) * stepOf(type);
    // The free ware shifts the others on the first shelf by one: on day 3 the paid material is 311
    // there but 320 on shelf 2. That day's goals end at 304, so goals and goods don't meet in
    // their common table.
    const wares = [
      ...(shelf === 1 ? [[material, 10, 0, 1] as const] : []),
      [material, 30 * shelf, 60 * shelf, 5] as const,
      [CHOSEN_GEM, shelf, 25 * shelf, 3] as const,
      [BURIED_CHEST, shelf, 50 * shelf, 2] as const,
    ];
    return wares.map(([itemId, count, price, limit], i) => ({
      id: 100 * day + 10 * shelf + i,
      page: GOODS,
      serverDay: day,
      type: BY_RANK,
      price,
      limit,
      condition: [[[BY_RANK], [rank]]],
      describe: `${nameOf(task)}${rank}级后解锁`,
      items: [[itemId, count] as const],
    }));
  }),
);

/** [type, name, price, limit, how much of what is ranked] */
const GIFTS = [
  [1, "冲阶小礼", 60, 10, 60],
  [1, "冲阶大礼", 280, 5, 320],
  [1, "冲阶豪礼", 680, 3, 900],
  [2, "每轮免费礼", 0, 1, 10],
  [2, "进阶补给", 50, 5, 25],
  [2, "登顶补给", 200, 3, 120],
] as const;

/** What a server's first two weeks offer beside the sprints. */
export default {
  ...activityRows({
    902410: { place: 50, keepFolded: 1, uiName: "btn_kaifu.png" },
    902411: {},
    902412: {},
    902413: {},
    902414: {},
    902415: {},
  }),
  sprint_rank_mall: [...goals, ...goods],
  sprint_rank_gift: sprints.flatMap(({ type: sprintRankType, material }) =>
    GIFTS.map(([type, name, param, limit, count], i) => ({
      id: 100 * sprintRankType + i + 1,
      type,
      sprintRankType,
      name,
      param,
      limit,
      items: [[material, count] as const, [CHOSEN_GEM, 1 + (i % 3)] as const],
    })),
  ),
  recharge: [
    {
      index: 2401,
      name: "开服投资",
      productId: "newserver_fund",
      productName: "开服投资",
      price: FUND_PRICE,
      rewards: [[BOUND_INGOT, 10 * FUND_PRICE]],
    },
  ],
  pay_tier: Array.from({ length: WEEK }, (_, before) => ({
    event: "newserverFund",
    id: before + 1,
    days: before + 1,
    limit: 1,
    rewards: payBrings(FUND_PRICE * (1 + before / 3), before),
  })),
  blend: [
    {
      id: 56008,
      note: "冲榜秘诀：功能，以及各自的图标与说明",
      numbers: [75, 902101, 111, 46],
      texts: [
        "shangcheng",
        "商城出售各类进阶材料",
        "libao",
        "超值直购礼包助你冲榜",
        "chongzhi",
        "元宝充足，冲榜快人一步",
        "chuangguan",
        "每过一关都有进阶材料",
      ],
    },
  ],
  rule_help: [
    {
      id: 125,
      title: "冲榜规则",
      text: "1. 开服前十四天，每两天比拼一项养成的战力。<br/>2. 战力达到条件方可占据对应名次，虚位以待的名次不会递补。<br/>3. 第二天零点结算，奖励随信送达，随即开启下一榜。",
    },
  ],
} satisfies Content;
