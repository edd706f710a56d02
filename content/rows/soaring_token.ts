/*
 * Fills a pass of 100 levels for each listed month, and the tasks that earn its experience.
 * `normal` and `extra` pick the two reward tracks by level, and the export overrides them at
 * certain levels: those ending in 7 have no normal award, and level 80 gives the month's look
 * instead of the usual gems. Tasks are the same for every month.
 */
import { PASS_EXP } from "../../src/modules/marriage/items";
import { passes } from "../../src/modules/pass_token/passes";
import { lookItem } from "../lookItem";
import { CHOSEN_GEM, REFINING_STONE, SCROLL_OF_WISDOM, STRENGTHENING_STONE } from "../plan/economy";
import { opens } from "../plan/opens";
import type { Content } from "../table";

type Item = readonly [itemId: number, count: number];

const [BOUND_INGOT, COPPER] = [90240001, 90330001];
const passId = passes.soaring.id;
/**
 * Each month is also an index into `GRAND`, whose entry 0 is only a filler. A month added here
 * needs an entry there, or its level 80 gives item 0.
 */
const MONTHS = [1, 2];
const [LEVELS, EXP] = [100, 100];
/**
 * Only `DAY` selects the daily reset text; tasks marked `LONGER` show the Monday one.
 */
const [DAY, LONGER, WEEKLY] = [1, 2, 3];
const [GATES, BOSSES, COPIES, SHOP, PAYMENTS] = [46, 61, 341, 75, 230];
/** Counts money. */
const MONEY = 214;

/** A look for each month is worth the whole way. */
const GRAND = [0, 31003, 33005].map((look) => (look ? lookItem(look) : 0));

/**
 * Walks round the list as levels rise. The copper fallback is reached only if the list is empty or
 * the index is not a valid position.
 */
const some = (list: readonly Item[], level: number): Item => list[level % list.length] ?? [COPPER, 20_000];
/**
 * Level 3 lands on index 0 and gives 20000 + 3000 = 23000 copper; level 4 gives 6 strengthening
 * stones.
 */
const normal = (level: number): Item =>
  some(
    [
      [COPPER, 20_000 + 1000 * level],
      [STRENGTHENING_STONE, 6],
      [SCROLL_OF_WISDOM, 3],
    ],
    level,
  );
const extra = (level: number): Item =>
  level % 10 === 0
    ? [CHOSEN_GEM, 2]
    : some(
        [
          [BOUND_INGOT, 60],
          [REFINING_STONE, 4],
          [STRENGTHENING_STONE, 15],
        ],
        level,
      );

/**
 * The position gives `taskId`, starting at 1, so append rather than insert. Id 100 is taken by the
 * weekly gift. The four daily tasks together give 220 experience, against the 100 in each level
 * row.
 */
const tasks = [
  [DAY, "gate", "闯过关卡", 3, 60, GATES, 0],
  [DAY, "copy", "通关副本", 2, 60, COPIES, 0],
  [DAY, "boss", "击败首领", 2, 60, BOSSES, 0],
  [DAY, "buy", "商城购物", 1, 40, SHOP, 0],
  [LONGER, "kill", "击败怪物", 2000, 300, GATES, 0],
  [LONGER, "boss", "击败首领", 20, 300, BOSSES, 0],
  [LONGER, "copy", "通关副本", 20, 300, COPIES, 0],
  [LONGER, "recharge", "累计充值", 30, 500, PAYMENTS, MONEY],
] as const;

/** The month pass that everybody can have. */
export default {
  ...opens({ 902323: {} }),
  pass_level: MONTHS.flatMap((month) =>
    Array.from({ length: LEVELS }, (_, i) => i + 1).map((level) => ({
      passId,
      month,
      level,
      exp: EXP,
      award: level % 10 === 7 ? [] : [normal(level)],
      extraAward: [level === 80 ? ([GRAND[month] ?? 0, 1] as const) : extra(level)],
    })),
  ),
  pass_task: [
    ...tasks.map(([cycle, deed, taskTitle, need, exp, jump, type], i) => ({
      passId,
      taskId: i + 1,
      cycle,
      deed,
      taskTitle,
      jump,
      type,
      param: [need],
      taskDesc: cycle === DAY ? "每日零点重置" : "每周一重置",
      award: [[PASS_EXP, exp] as const],
    })),
    {
      passId,
      taskId: 100,
      cycle: WEEKLY,
      taskTitle: "金令周礼",
      taskDesc: "激活金令后每周可领一次",
      param: [1],
      award: [[CHOSEN_GEM, 3]],
    },
  ],
  rule_help: [
    {
      id: 23107,
      title: "飞升战令",
      text: "1. 完成任务获得金令经验，每级都有奖励可领。<br/>2. 激活金令后，每级另得一份大奖，每周还可领取金令周礼。<br/>3. 每月初开启新一期，未领的奖励随之清空。",
    },
  ],
} satisfies Content;
