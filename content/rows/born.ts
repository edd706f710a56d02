/*
 * Builds the ladder of rebirth and the tasks that lead up it. Each entry of ways yields four
 * tasks, and the promotion rows pick them up by position, so a row carries the tasks for reaching
 * the next one. There is one row more than ways, for the state before the first rebirth.
 */
import { opens } from "../plan/opens";
import { scoreOf } from "../score";
import type { Content } from "../table";

type Pair = readonly [id: number, value: number];

const [LEVEL, GATES, KILLS, STRENGTHENING] = [0, 1, 2, 3];
/** Where each kind of task is done; experience has many sources. */
const GO_TO = { [LEVEL]: -1, [GATES]: 46, [KILLS]: 46, [STRENGTHENING]: 17 };

const PILL = 13240001;
const BOUND_INGOT = 90240001;
const COPPER = 90330001;
const STRENGTHENING_STONE = 10120001;
const REFINING_STONE = 10240001;

const [ATTACK, LIFE, DEFENCE, PIERCE] = [1, 2, 3, 4];
/**
 * Steps in a stage; the twelve ways fill the three realms exactly.
 */
const STEPS = 4;
const realms = ["淬体境", "通脉境", "巅峰境"];
const digits = ["零", "一", "二", "三", "四"];

/** What the next level asks for: the role's level, a gate, and the sum of all strengthening. */
const ways = [
  [21, 17, 30],
  [24, 19, 45],
  [28, 23, 60],
  [32, 28, 80],
  [37, 33, 100],
  [41, 39, 120],
  [45, 44, 140],
  [49, 48, 160],
  [54, 53, 185],
  [58, 58, 210],
  [63, 63, 235],
  [68, 68, 260],
] as const;

/**
 * Places count from 1: place 5 is stage 2, step 1, written as level 201. Place 0 gives stage 0.
 */
const stageOf = (place: number): number => Math.ceil(place / STEPS);
const stepOf = (place: number): number => ((place - 1) % STEPS) + 1;

/** What a level of rebirth gives in all. */
const attrsAt = (place: number): Pair[] => {
  // Grows faster than the place: 6 at place 4 and 30 at place 12, so attack goes from 240 to 1200.
  // These are totals, not additions to the row before.
  const strength = place * (1 + place / 8);
  const gains: readonly Pair[] = [
    [ATTACK, 40],
    [LIFE, 520],
    [DEFENCE, 20],
    [PIERCE, 14],
  ];
  return place === 0 ? [] : gains.map(([id, value]) => [id, Math.round(value * strength)]);
};

const tasks = ways.flatMap(([level, gate, strengthened], place) => {
  // From 60 for the first way to 500 for the last.
  const kills = 60 + 40 * place;
  const aims: readonly (readonly [text: string, kind: keyof typeof GO_TO, needed: number, reward: Pair])[] = [
    [`角色达到${level}级`, LEVEL, level, [BOUND_INGOT, 30 + 10 * place]],
    [`通关第${gate}关`, GATES, gate, [COPPER, 20_000 + 10_000 * place]],
    [`击败${kills}只墓中凶物`, KILLS, kills, [REFINING_STONE, 3 + place]],
    [`装备强化总等级达到${strengthened}级`, STRENGTHENING, strengthened, [STRENGTHENING_STONE, 10 + 5 * place]],
  ];
  // Ids run on from 1 across all ways, four to each: the second way has 5 to 8.
  return aims.map(([text, kind, needed, reward], i) => ({
    id: place * aims.length + i + 1,
    text,
    aim: [kind, needed, GO_TO[kind] ?? 0],
    rewards: [reward],
  }));
});

export default {
  ...opens({ 26: {}, 901000: {} }),
  era_task: tasks,
  promotion: Array.from({ length: ways.length + 1 }, (_, place) => {
    // Place 0 has no attributes, so value falls back to 0 for each column. At the last place the
    // slice of tasks is empty, as no level follows.
    const attrs = attrsAt(place);
    const value = (id: number): number => attrs.find(([attrId]) => attrId === id)?.[1] ?? 0;
    const isBorn = place > 0;
    return {
      level: isBorn ? stageOf(place) * 100 + stepOf(place) : 0,
      name: isBorn ? `${digits[stageOf(place)]}转·${digits[stepOf(place)]}阶` : "凡身",
      tasks: tasks.slice(place * 4, place * 4 + 4).map(({ id }) => id),
      // The first step of a stage is a promotion.
      skinMark: isBorn && stepOf(place) === 1 ? [1] : [],
      fight: scoreOf(attrs),
      attack: value(ATTACK),
      hp: value(LIFE),
      defence: value(DEFENCE),
      attrs,
      pill: [[PILL, 1] as const],
      lastStage: stageOf(place),
      realm: realms[stageOf(place) - 1] ?? "凡身",
    };
  }),
} satisfies Content;
