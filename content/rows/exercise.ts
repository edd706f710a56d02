import { BOUND_INGOT, COPPER } from "../../src/modules/player/currencies";
import { FIRST_ELIXIR, keepsakes, REFINING_STONE } from "../plan/economy";
import { opens } from "../plan/opens";
import type { Content } from "../table";

type Item = readonly [itemId: number, count: number];

/** What cultivation brings: with every level, and each day for the points of that day. */
const cultivationBrings = {
  level: (level: number): Item[] => [
    [BOUND_INGOT, 30 + 10 * level],
    level % 3 === 0 ? [keepsakes[(level / 3) % keepsakes.length] ?? keepsakes[0], 2] : [REFINING_STONE, 2 + level],
  ],
  day: (era: number, step: number): Item[] => [
    [step % 2 === 0 ? BOUND_INGOT : COPPER, (step % 2 === 0 ? 15 : 20_000) * step * (era + 1)],
    // Another elixir for each step, better ones for who has been reborn.
    [FIRST_ELIXIR + step + 100 * Math.min(2, era), 2],
  ],
} as const;

/** How many grades each stage has; the screen knows stages of 5, 8 and 10. */
const stages = [5, 8, 10];
const levels = stages.flatMap((grades, i) => Array.from({ length: grades }, (_, grade) => (i + 1) * 100 + grade + 1));

const ERAS = 4;
/** The points of all tasks of a day are a little more than the last step asks. */
const DAY_STEPS = [30, 70, 110, 150];

const tasks = [
  ["kill", "击败怪物100只", 100, 20, 46],
  ["kill", "击败怪物400只", 400, 30, 46],
  ["gate", "闯过3道关卡", 3, 30, 46],
  ["copy", "通关3次副本", 3, 30, 341],
  ["boss", "击败3名首领", 3, 30, 61],
  ["smelt", "熔炼20件装备", 20, 20, 900800],
] as const;

export default {
  ...opens({ 901305: {} }),
  lilian_rise: levels.map((id, i) => ({
    id,
    points: 60 + 40 * i,
    rewards: cultivationBrings.level(i + 1),
    attack: 40 * i + 2 * i ** 2,
    hp: 500 * i + 25 * i ** 2,
    defence: 16 * i + i ** 2,
  })),
  lilian_day: Array.from({ length: ERAS }, (_, era) => era).flatMap((era) =>
    DAY_STEPS.map((need, i) => ({
      id: era * 10 + i + 1,
      era,
      grade: i + 1,
      need,
      rewards: cultivationBrings.day(era, i + 1),
    })),
  ),
  lilian_task: tasks.map(([deed, text, need, points, jump], i) => ({
    id: i + 1,
    deed,
    text,
    need,
    points,
    jump: [jump],
  })),
  blend: [
    { id: 10401, note: "道行提升奖励的倒计时（毫秒）", numbers: [5000] },
    { id: 42002, note: "高重数道行受到低重数伤害的减免", numbers: [0.1] },
  ],
} satisfies Content;
