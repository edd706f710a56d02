/*
 * Builds the tables of the couples' pass: its levels, its tasks, the item that stands for its
 * experience, and the prices and help text around them. A task pays its experience as a count of
 * PASS_EXP, the same item that item_material describes. Level rewards follow two rules keyed by
 * the level number, but a milestone found for a level takes the place of its extra reward. Both
 * months get the same hundred levels, so pass_level holds 200 rows.
 */
import { CHARM, DEW, KNOT, PASS_EXP, PETAL } from "../../src/modules/marriage/items";
import { passes } from "../../src/modules/pass_token/passes";
import { BOUND_INGOT } from "../../src/modules/player/currencies";
import { children, childToken } from "../children";
import { itemIcon } from "../pictures/items";
import { opens } from "../plan/opens";
import { rings, ringToken } from "../rings";
import type { Content } from "../table";

type Item = readonly [itemId: number, count: number];

/** What the levels of the couples' pass bring: to everybody, and to who has activated it. */
const couplePassBrings = {
  // Tens are asked first, or level 30 would fall into the cycle of three. Otherwise the remainder
  // picks: level 6 brings 2 PETAL, level 1 brings 10 DEW, level 2 brings 5 KNOT. The remainder is
  // 0 to 2, so the fallback is there for the type checker.
  normal: (level: number): Item =>
    level % 10 === 0
      ? [CHARM, 1]
      : ([[PETAL, 2] as const, [DEW, 10] as const, [KNOT, 5] as const][level % 3] ?? [DEW, 10]),
  // The order of the tests matters, since every ten is also a multiple of five: level 10 brings 2
  // CHARM, level 5 brings 15 PETAL, and level 4 goes on to the cycle and brings 5 PETAL.
  extra: (level: number): Item =>
    level % 10 === 0
      ? [CHARM, 2]
      : level % 5 === 0
        ? [PETAL, 15]
        : ([[DEW, 30] as const, [PETAL, 5] as const, [BOUND_INGOT, 60] as const][level % 3] ?? [DEW, 30]),
} as const;

const passId = passes.marriage.id;
/** Editions take turns with the months. */
const MONTHS = [1, 2];
const LEVELS = 100;
const EXP = 100;
const [RING, GATES, BOSSES, COPIES] = [401, 46, 61, 341];
const [DAY, WEEK, MONTH] = [1, 2, 3];

/**
 * Undefined when the list is empty; the milestones then leave out levels 80 and 100, which fall
 * back to the extra rule.
 */
const best = children.at(-1);
const ring = rings.at(-1);
/** What is worth the whole way: the child that comes only here, and a ring to go with it. */
const milestones = new Map<number, number>([
  ...(best
    ? ([
        [80, childToken(best)],
        [100, childToken(best)],
      ] as const)
    : []),
  ...(ring ? ([[50, ringToken(ring)]] as const) : []),
]);

/**
 * The position of a task gives its taskId, so a row put in the middle renumbers those after it.
 * The first column also picks the text in DESCRIPTIONS.
 */
const tasks = [
  [DAY, "ringBless", "为缘戒祈福", 3, 60, RING],
  [DAY, "copy", "通关副本", 2, 60, COPIES],
  [DAY, "gate", "闯过关卡", 3, 60, GATES],
  [WEEK, "boss", "击败首领", 20, 300, BOSSES],
  [WEEK, "kill", "击败怪物", 2000, 300, GATES],
  [MONTH, "kill", "与情缘共击败怪物", 10_000, 800, GATES],
  [MONTH, "boss", "与情缘共击败首领", 100, 800, BOSSES],
  [MONTH, "copy", "与情缘共通关副本", 80, 800, COPIES],
] as const;
/**
 * Cycles count from 1, so place 0 is only a filler.
 */
const DESCRIPTIONS = ["", "每日零点重置", "每周一重置", "两人的进度一同计入"];

/** The month pass of couples. */
export default {
  ...opens({ 901754: {} }),
  item_material: [
    {
      id: PASS_EXP,
      name: "金令经验",
      icon: itemIcon("token"),
      quality: 4,
      stack: 9999,
      getWays: [500],
      desc: "领取后直接提升情缘金令。",
    },
  ],
  pass_level: MONTHS.flatMap((month) =>
    Array.from({ length: LEVELS }, (_, i) => i + 1).map((level) => {
      // Levels 50, 80 and 100 are all tens, so a milestone there replaces 2 CHARM.
      const grand = milestones.get(level);
      return {
        passId,
        month,
        level,
        exp: EXP,
        // The way up pauses now and then.
        award: level % 10 === 7 ? [] : [couplePassBrings.normal(level)],
        extraAward: [grand ? ([grand, 1] as const) : couplePassBrings.extra(level)],
      };
    }),
  ),
  pass_task: tasks.map(([cycle, deed, taskTitle, need, exp, jump], i) => ({
    passId,
    taskId: i + 1,
    cycle,
    deed,
    taskTitle,
    jump,
    param: [need],
    taskDesc: DESCRIPTIONS[cycle] ?? "",
    award: [[PASS_EXP, exp] as const],
  })),
  blend: [
    { id: 901712, note: "激活月令的元宝", numbers: [680] },
    { id: 901713, note: "月令每级的元宝", numbers: [30] },
  ],
  rule_help: [
    {
      id: 20098,
      title: "情缘金令",
      text: "1. 完成任务获得金令经验，每级都有奖励可领。<br/>2. 激活金令后，另得一份大奖；伴侣已激活时，自己只需半价。<br/>3. 每月初开启新一期，未领的奖励随之清空。",
    },
  ],
} satisfies Content;
