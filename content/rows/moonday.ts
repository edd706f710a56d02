/*
 * Fills a festival store, its tasks and the score targets of a small game, all tied together by
 * one currency, the laurel. Tasks and targets pay it out, the store takes it as price.
 */
import { festivalItems } from "../festivals";
import { activityRows } from "../plan/activities";
import type { Content } from "../table";

const { laurel, stones, pills, refiner, foods } = festivalItems;
const STORE = 88292;
/**
 * Goods are numbered from 8829201 by position, so an insertion shifts the ids after it.
 */
const GOODS = 8_829_200;
const [CHOSEN_GEM, CHEST, SCROLL, REFINING_STONE] = [31850001, 31950001, 20230001, 10240001];
/** A flame-red qilin that is seen only when the laurel blooms. */
const [QILIN, LEVELS] = [15450006, 5];

/**
 * Item, count, price in laurel and limit; the last two carry a limit of 0.
 */
const goods = [
  [QILIN, 1, 600, 1],
  [pills[2], 1, 80, 5],
  [pills[3], 1, 50, 10],
  [pills[0], 1, 20, 20],
  [refiner, 1, 25, 20],
  [stones[2], 2, 40, 10],
  [foods[2], 2, 20, 20],
  [CHEST, 1, 30, 10],
  [CHOSEN_GEM, 2, 20, 10],
  [SCROLL, 5, 10, 0],
  [REFINING_STONE, 5, 10, 0],
] as const;

/**
 * Order sets the pay: the first brings 15 laurel, the fifth 35.
 */
const tasks = [
  ["佳节期间投喂灵宠{0}次", "feeding", 5, 902260],
  ["佳节期间通过{0}道关卡", "gate", 5, 46],
  ["佳节期间击败{0}名首领", "boss", 10, 61],
  ["佳节期间击败{0}只凶物", "kill", 500, 46],
  ["佳节期间完成副本{0}次", "copy", 10, 341],
] as const;

/**
 * Target ids join level and step: level 5, third step is 53, with a score of 500 and 14 laurel.
 */
export default {
  ...activityRows({ [STORE]: {} }),
  operation_exchange: goods.map(([item, count, price, limit], i) => ({
    id: GOODS + i + 1,
    func: STORE,
    type: 1,
    item: [[item, count]] as const,
    cost: [[laurel, price]] as const,
    limit,
  })),
  moon_task: tasks.map(([text, deed, need, jump], i) => ({
    id: i + 1,
    text,
    deed,
    need,
    jump,
    award: [[laurel, 15 + 5 * i] as const, [foods[0], 5] as const],
  })),
  moon_target: Array.from({ length: LEVELS }, (_, i) => i + 1).flatMap((level) =>
    [100, 200, 300].map((score, i) => ({
      id: level * 10 + i + 1,
      level,
      score: score + 50 * (level - 1),
      reward: [[laurel, 2 * level + 2 * i]] as const,
    })),
  ),
  blend: [
    { id: 310001, note: "节日小游戏：每日次数", numbers: [5] },
    { id: 310003, note: "节日货币", numbers: [laurel], texts: ["月桂"] },
  ],
} satisfies Content;
