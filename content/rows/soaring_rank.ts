/*
 * Builds the tables of a contest in which each ranked line is scored by the material spent on it.
 * Everything is derived from `rankedLines`, so a new line there brings its own sale, gifts, grades
 * and mails. The grades are computed once in `rows` and used both for the displayed ranking and
 * for the reward mails, which keeps promised and delivered rewards the same.
 */
import { BY_POINTS_FROM, rankedLines as lines } from "../../src/modules/sprint_rank/types";
import { activityRows } from "../plan/activities";
import { BURIED_CHEST } from "../plan/economy";
import { BOUND_INGOT_OF_GRADE, gradeBrings, gradesUpTo, rankedLines } from "../rankedLines";
import type { Content } from "../table";

const BOUND_INGOT = 90240001;
const CHOSEN_GEM = 31850001;
const PLACES = 50;
const MODEL = 1;
/** The points that each grade asks for, the best first. */
const SCORES = [2000, 1000, 500, 200];
/**
 * Task ids count up from here in the order of `TASKS`, giving 1001 to 1004.
 */
const FIRST_TASK = 1001;
const SALE_PRICE = 50;
/** [name, price, how often, how much of what is ranked] */
const GIFTS = [
  ["进阶小礼", 100, 5, 60],
  ["进阶大礼", 300, 3, 200],
  ["登顶豪礼", 800, 2, 600],
] as const;
/**
 * Rewards grow with the position and not with the target: the third task, 1500, brings 150 ingots
 * and 3 gems.
 */
const TASKS = [100, 500, 1500, 4000];

/**
 * `SCORES` and the gem formula are made for four grades: grade 0 asks for 2000 points and brings 8
 * gems, grade 3 asks for 200 and brings 2. A fifth grade would ask for 0 points and bring 0 gems,
 * so extend both together with `gradesUpTo`. At the 10 points per item named in the help text,
 * 2000 points are 200 items.
 */
const rows = rankedLines.flatMap((line) =>
  gradesUpTo(PLACES).map((range, grade) => ({
    type: line.type,
    grade,
    score: SCORES[grade] ?? 0,
    rewards: gradeBrings(line, grade, [
      [BOUND_INGOT, BOUND_INGOT_OF_GRADE[grade] ?? 0],
      [CHOSEN_GEM, 8 - 2 * grade],
    ]),
    exteriorId: line.exteriorId,
    funcId: line.funcId,
    entryKind: MODEL,
    range,
    scoreItem: line.material,
    floats: 1,
    tip: `前${range[1]}名可得<span style='color:#ffd592'>${grade === 0 ? "绝世外观" : "进阶材料"}</span>`,
  })),
);

/**
 * Gift ids are 10 × type + position, so type 3 gets 31, 32 and 33. With more than ten gifts,
 * neighbouring types would share ids. `rank_type` and `rank_email` both add `BY_POINTS_FROM` to
 * the type and have to keep doing so alike.
 */
export default {
  ...activityRows({ 164: {}, 168: {}, 169: {}, 170: {}, 171: {}, 172: {} }),
  rush_buy_fs: rankedLines.map(({ type, material }) => ({
    type,
    price: SALE_PRICE,
    oldPrice: 10 * SALE_PRICE,
    stock: 100,
    count: 3,
    titlePicture: type,
    discount: 1,
    rewards: [
      [material, 40],
      [CHOSEN_GEM, 1],
      [BURIED_CHEST, 1],
    ],
  })),
  soaring_gift: rankedLines.flatMap(({ type, material }) =>
    GIFTS.map(([name, price, limit, count], i) => ({
      id: 10 * type + i + 1,
      type,
      name,
      price,
      limit,
      rewards: [
        [material, count],
        [CHOSEN_GEM, i + 1],
        [BURIED_CHEST, i + 1],
      ],
    })),
  ),
  feisheng_rank: rows,
  soaring_task: TASKS.map((target, i) => ({
    id: FIRST_TASK + i,
    target: [target],
    rewards: [
      [BOUND_INGOT, 50 * (i + 1)],
      [CHOSEN_GEM, i + 1],
    ],
  })),
  blend: [
    { id: 57001, note: "抢购礼包：每日起始库存", numbers: [60, 100] },
    { id: 57002, note: "抢购礼包：库存减少的间隔（毫秒）", numbers: [20_000] },
    { id: 57003, note: "抢购礼包：每次减少", numbers: [1, 4] },
    { id: 57004, note: "抢购礼包：停在多少", numbers: [5, 20] },
  ],
  rule_help: [
    {
      id: 164,
      title: "积分冲榜",
      text: "1. 每两天比拼一项养成，消耗对应道具，每个得10积分。<br/>2. 积分达到条件方可占据对应名次，虚位以待的名次不会递补。<br/>3. 第二天零点结算，奖励随信送达，随即开启下一轮。",
    },
  ],
  rank_type: rankedLines.map(({ type }) => ({ id: BY_POINTS_FROM + type, name: `积分${lines[type]?.name ?? ""}` })),
  rank_email: rows.map(({ type, range, score, rewards }) => ({
    rankType: BY_POINTS_FROM + type,
    rankRange: range,
    rankCondition: score,
    rewards,
  })),
} satisfies Content;
