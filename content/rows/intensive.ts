import { opens } from "../plan/opens";
import type { Content } from "../table";

type Pair = readonly [attrId: number, value: number];

const STONE = 10120001;
const HIGHEST = 40;
const [ATTACK, LIFE, DEFENCE, PIERCE, HIT, DODGE, CRIT, TOUGH] = [1, 2, 3, 4, 5, 6, 7, 8];
/** The first of the shares by which masters raise what strengthening gives. */
const SHARES = 37;

/** What a level adds, by the parts of the body. */
const gains: readonly (readonly Pair[])[] = [
  [
    [ATTACK, 9],
    [PIERCE, 2],
  ],
  [
    [LIFE, 95],
    [DEFENCE, 2.4],
  ],
  [
    [LIFE, 125],
    [DEFENCE, 3],
  ],
  [
    [ATTACK, 5],
    [HIT, 2],
  ],
  [
    [LIFE, 80],
    [DODGE, 2],
  ],
  [
    [LIFE, 90],
    [DEFENCE, 2.4],
  ],
  [
    [LIFE, 85],
    [TOUGH, 2],
  ],
  [
    [ATTACK, 6],
    [CRIT, 2],
  ],
  [
    [ATTACK, 8],
    [LIFE, 90],
  ],
  [
    [ATTACK, 8],
    [PIERCE, 2.5],
  ],
];

/** Later levels give more than the first ones. */
const grown = (value: number, level: number): number => Math.round(value * level * (1 + level / HIGHEST));

/** The sum of all levels, and the level of eight parts, that bring the next master. */
const masters = [
  [30, 4],
  [70, 8],
  [110, 12],
  [150, 17],
  [200, 22],
  [250, 27],
  [300, 33],
  [360, 40],
] as const;
const [LAST_SUM, LAST_LEVEL] = masters.at(-1) ?? [0, 0];

export default {
  ...opens({ 104: {}, 17: {} }),
  intensive: gains.flatMap((attrs, i) =>
    Array.from({ length: HIGHEST + 1 }, (_, level) => ({
      part: i + 1,
      level,
      stones: level < HIGHEST ? [[STONE, 1 + Math.floor(level / 10)] as const] : [],
      copper: level < HIGHEST ? 300 + 150 * level : 0,
      attrs: level === 0 ? [] : attrs.map(([id, value]): Pair => [id, grown(value, level)]),
    })),
  ),
  intensive_master: Array.from({ length: masters.length + 1 }, (_, level) => {
    const [sum, partLevel] = masters[level] ?? [LAST_SUM, LAST_LEVEL];
    const share = level * 0.02;
    const shares = [ATTACK, LIFE, DEFENCE].map((id): Pair => [SHARES + id - 1, share]);
    const attrs: Pair[] = [...shares, [ATTACK, 25 * level], [LIFE, 320 * level]];
    return { level, sum, partLevel, attrs: level === 0 ? [] : attrs };
  }),
} satisfies Content;
