/*
 * Builds the rows of an activity in which deeds earn points and points reach grades. Ids come from
 * a place in a list counted from 1, so reordering the tasks renumbers them.
 */
import { activityRows } from "../plan/activities";
import { BURIED_CHEST, CHOSEN_GEM } from "../plan/economy";
import type { Content } from "../table";

const BOUND_INGOT = 90240001;

/** [name, deed, how often, points, where] */
const tasks = [
  ["击败怪物", "kill", 300, 20, 46],
  ["闯过关卡", "gate", 10, 30, 46],
  ["击败首领", "boss", 5, 30, 61],
  ["强化装备", "strengthen", 20, 20, 17],
  ["通关副本", "copy", 5, 30, 341],
  ["熔炼装备", "smelt", 50, 20, 900800],
  ["累计充值", "recharge", 30, 50, 111],
  ["消费元宝", "spend", 500, 50, 75],
] as const;

/**
 * The points of all tasks sum to 250, the need of the last grade. Rewards grow with the grade: the
 * third gives 300 ingots, 6 gems and 3 chests.
 */
export default {
  ...activityRows({ 244: {} }),
  happy_task: tasks.map(([name, deed, need, points, jump], i) => ({
    id: i + 1,
    name,
    deed,
    need,
    points,
    jump: [jump],
  })),
  happy_grade: [50, 100, 150, 200, 250].map((need, i) => ({
    grade: i + 1,
    need,
    rewards: [
      [BOUND_INGOT, 100 * (i + 1)],
      [CHOSEN_GEM, 2 * (i + 1)],
      [BURIED_CHEST, i + 1],
    ],
  })),
} satisfies Content;
