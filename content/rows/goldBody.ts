/*
 * Computes the growth tables of the golden bodies and of the invincible one that rises above them.
 * Each body gets a row for every level from 0 to 50, and gains and orders are matched to
 * BODY_NAMES by position. The same cost formula fills the refine rows and the supply steps, which
 * keeps the two in agreement.
 */
import { BODY_NAMES } from "../../src/modules/goldBody/bodies";
import { STAR_GLOW } from "../../src/modules/player/currencies";
import { opens } from "../plan/opens";
import { scoreOf } from "../score";
import type { Content } from "../table";

type Pair = readonly [id: number, value: number];

const HIGHEST = 50;
const LAST_STEP = 9;
const [ATTACK, LIFE, DEFENCE, PIERCE, HIT, DODGE, CRIT, TOUGH] = [1, 2, 3, 4, 5, 6, 7, 8];
const ART_DAMAGE = 61;
/** What each body is good for, with what a step adds. */
const gains: readonly (readonly Pair[])[] = [
  [
    [ATTACK, 8],
    [LIFE, 90],
  ],
  [
    [LIFE, 120],
    [DEFENCE, 5],
  ],
  [
    [ATTACK, 10],
    [PIERCE, 5],
  ],
  [
    [DEFENCE, 6],
    [TOUGH, 3],
  ],
  [
    [LIFE, 150],
    [DODGE, 3],
  ],
  [
    [ATTACK, 12],
    [CRIT, 4],
  ],
  [
    [LIFE, 140],
    [DEFENCE, 6],
    [HIT, 3],
  ],
  [
    [ATTACK, 14],
    [LIFE, 160],
    [PIERCE, 6],
  ],
];
/** The stars of a stage light in another order with every body. */
const orders = [123456789, 192837465, 918273645, 246813579, 135792468, 987654321, 159263748, 951847362];

const costAt = (level: number): number => 20 + 5 * level;
/**
 * Rounds each value to a whole number. At level 10 the refine factor is 10 * 1.25 = 12.5, so 8
 * attack a step becomes 100 and 90 life becomes 1125.
 */
const times = (pairs: readonly Pair[], factor: number): Pair[] =>
  pairs.map(([id, value]) => [id, Math.round(value * factor)]);

/** How many bodies have to be how far, level after level of the invincible one. */
const conditions: readonly Pair[] = [
  [1, 10],
  [2, 10],
  [3, 10],
  [3, 20],
  [4, 20],
  [5, 20],
  [6, 30],
  [8, 30],
  [8, 40],
  [8, 50],
];

/**
 * The bonus falls on levels 9, 19, 29, 39 and 49 and takes just the first attribute of the body:
 * at level 9 the factor is 5 + 3 = 8, so the first body gets 64 attack.
 */
export default {
  ...opens({ 901020: {} }),
  acupoint_refine: BODY_NAMES.flatMap((_, type) =>
    Array.from({ length: HIGHEST + 1 }, (_none, level) => ({
      type,
      level,
      cost: costAt(level),
      attrs: times(gains[type] ?? [], level * (1 + level / 40)),
      allOrder: type === 0 && level === 0 ? 12345678 : 0,
      order: orders[type] ?? 123456789,
      bonus: level % 10 === LAST_STEP ? times((gains[type] ?? []).slice(0, 1), 5 + level / 3) : [],
    })),
  ),
  acupoint_rise: Array.from({ length: conditions.length + 1 }, (_, level) => {
    // A row holds the condition for leaving its level: level 0 asks for one body at 10, level 9
    // for eight at 50. The last row has nothing after it and gets zeros.
    const [bodies, bodyLevel] = conditions[level] ?? [0, 0];
    // Built without times, whose rounding would turn a share such as 0.03 at level 3 into 0.
    const attrs: Pair[] =
      level === 0
        ? []
        : [
            [ATTACK, 60 * level],
            [ART_DAMAGE, 0.01 * level],
          ];
    return { level, bodies, bodyLevel, fight: scoreOf(attrs), attrs };
  }),
  gate_supply: [
    { funcId: 901020, itemId: STAR_GLOW, steps: Array.from({ length: HIGHEST }, (_, level) => costAt(level)) },
  ],
} satisfies Content;
