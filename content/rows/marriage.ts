/*
 * Sets out what couples do together and what it earns them. Daily tasks and lifelong steps bring
 * knots, petals and dew; knots then pay for a charm in the shop or for one of three gifts. Task
 * ids and rewards are worked out from places in the lists below, and materials makes the rows of
 * the two items defined here, which the export joins with its own shop entry.
 */
import { CHARM, DEW, KNOT, PETAL, PROPOSAL_TOKEN, SPARRING_TICKET } from "../../src/modules/marriage/items";
import { payBrings } from "../plan/economy";
import { materials, shopTab } from "../plan/materials";
import { opens } from "../plan/opens";
import type { Content } from "../table";

type Item = readonly [itemId: number, count: number];

/** What couples get for a task of the day, and for each step of what they do together all their life. */
const coupleTaskBrings = (place: number): Item[] => [[KNOT, 2 + place], place % 2 === 0 ? [PETAL, 2] : [DEW, 5]];

/**
 * Takes the step counted from 1, so the third and last brings 30 petals, 90 dew and 60 knots.
 */
const forLifeBrings = (step: number): Item[] => [
  [PETAL, 10 * step],
  [DEW, 30 * step],
  [KNOT, 20 * step],
];

/**
 * Used as a function to open, as the page the items lead to and as the id of the login action, so
 * the three change together.
 */
const COUPLES = 400;
const WEEKLY = 2;
/**
 * Ids of functions, which the tasks hand on as their jump.
 */
const [RING, GATES, BOSSES, COPIES, STRENGTHENING] = [401, 46, 61, 341, 17];

/**
 * Each entry holds the deed, its shown name, how often it must be done and where to jump. The
 * place gives the task's id, 1 to 6, and its reward: the first brings 3 knots and 5 dew, the sixth
 * 8 knots and 2 petals. Doing all six earns 33 knots, so the charm's price of 60 takes two days.
 * Moving an entry changes both its id and its reward.
 */
const everyDay = [
  ["ringBless", "为缘戒祈福", 3, RING],
  ["gate", "闯过关卡", 3, GATES],
  ["copy", "通关副本", 2, COPIES],
  ["boss", "击败首领", 2, BOSSES],
  ["kill", "击败怪物", 200, GATES],
  ["strengthen", "强化装备", 5, STRENGTHENING],
] as const;

/** What both do together, step after step. */
const forLife = [
  ["kill", "携手降魔", [2000, 8000, 20_000], GATES],
  ["boss", "并肩屠龙", [20, 80, 200], BOSSES],
  ["copy", "生死同行", [20, 60, 150], COPIES],
  ["ringBless", "情比金坚", [50, 200, 600], RING],
] as const;

/**
 * Knots are given null as their ware, while the token leaves that field out. The shop entry added
 * in the export sells a charm for knots, not the knots themselves, and repeats the mall rows made
 * here so that they aren't replaced.
 */
const stuff = materials([
  {
    id: PROPOSAL_TOKEN,
    name: "求缘信物",
    icon: "ring",
    desc: "凭此信物提亲，对方不必点头，即刻结为情缘。",
    leadsTo: COUPLES,
  },
  {
    id: KNOT,
    name: "同心结",
    icon: "heart",
    isUnique: true,
    desc: "两人同修所得，攒多了可在商城换取麒麟送子符。",
    ware: null,
    leadsTo: COUPLES,
  },
]);

/** Couples: how they find each other and what they do together. */
export default {
  ...opens({
    399: {
      more: 2,
      uiName: "btn_qingyuan.png",
      gift: [
        [PROPOSAL_TOKEN, 1],
        [DEW, 20],
        [PETAL, 20],
      ],
    },
    [COUPLES]: {},
    901751: {},
    485: {},
  }),
  ...stuff,
  // Knots buy what brings children.
  mall: [
    ...stuff.mall,
    { id: KNOT, itemId: CHARM, count: 1, type: 0, child: shopTab.limited, price: [KNOT, 60], limit: [WEEKLY, 3] },
  ],
  // Their page has a button of its own for it.
  action_login_reward: [
    {
      actionId: COUPLES,
      tipsAward: [
        [DEW, 5],
        [PETAL, 2],
        [SPARRING_TICKET, 1],
      ],
    },
  ],
  marriage_task: everyDay.map(([deed, name, need, jump], i) => ({
    taskID: i + 1,
    deed,
    name,
    condition: [need],
    jump,
    award: coupleTaskBrings(i + 1),
  })),
  marriage_all_task: forLife.flatMap(([deed, name, needs, jump], group) =>
    needs.map((need, step) => ({
      taskID: (group + 1) * 100 + step + 1,
      group: group + 1,
      deed,
      name,
      condition: [need],
      jump,
      award: forLifeBrings(step + 1),
    })),
  ),
  qingyuan_gift: [
    { id: 1, name: "一见倾心", cost: [[KNOT, 60]], award: payBrings(100) },
    { id: 2, name: "心有灵犀", cost: [[KNOT, 180]], award: payBrings(320, 1) },
    { id: 3, name: "白首不离", cost: [[KNOT, 520]], award: payBrings(980, 2) },
  ],
  blend: [
    {
      id: 90024,
      note: "求缘标签。只可在末尾添加：只存序号",
      texts: [
        "温柔体贴",
        "幽默风趣",
        "倒斗高手",
        "夜猫子",
        "爱聊天",
        "话少可靠",
        "天天在线",
        "收藏达人",
        "战力担当",
        "萌新求带",
        "随缘佛系",
        "一心一意",
      ],
    },
  ],
  rule_help: [
    {
      id: 20076,
      title: "情缘",
      text: "1. 结为情缘后，双方可同修、切磋，共养福娃。<br/>2. 福娃请回家即提升属性；上阵的福娃属性加倍。<br/>3. 相忘之后，福娃、缘戒与同修进度各自保留。",
    },
    {
      id: 20081,
      title: "求缘",
      text: "1. 发布求缘时选三个标签，让有缘人认出你。<br/>2. 提亲需对方同意；持求缘信物可即刻结缘。<br/>3. 每人同时只能有一位情缘。",
    },
  ],
  erorr_code: [
    { code: 17101, text: "您已有情缘" },
    { code: 17102, text: "对方已有情缘" },
    { code: 17103, text: "提亲已送出，请静候佳音" },
    { code: 17104, text: "这份提亲已经失效" },
    { code: 17105, text: "对方尚未开启情缘" },
    { code: 17106, text: "您还没有情缘" },
    { code: 17107, text: "该位置尚未解锁" },
    { code: 17108, text: "福娃已在其他位置上阵" },
  ],
} satisfies Content;
