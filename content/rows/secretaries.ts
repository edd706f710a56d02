/*
 * Builds the rows for three women who can be won and raised: their keepsake items, a row for each
 * of their levels, bonuses for reaching certain levels, and their portraits. A woman's index ties
 * these together: it picks her keepsake id, gives her secretary ID (index + 1) and her model
 * (FIRST_MODEL + index), which her portrait row shares.
 */
import { keepsakes } from "../plan/economy";
import { type Material, materials } from "../plan/materials";
import { opens } from "../plan/opens";
import { scoreOf } from "../score";
import type { Content } from "../table";

type Pairs = readonly (readonly [id: number, value: number])[];

const SECRETARIES = 622;
const [ATTACK, LIFE, DEFENCE, PIERCE, HIT, DODGE, CRIT, TOUGH] = [1, 2, 3, 4, 5, 6, 7, 8];
const TOP = 5;
/**
 * Seven and 20 have no common factor, so orderOf names each piece exactly once; another count must
 * keep that. Woman 1 starts 4, 11, 18, 5.
 */
const PIECES = 20;
const FIRST_MODEL = 43001;

/**
 * Order is identity: the bonuses below name a woman by her position from 1, so needs [1, 3] asks
 * for level 3 of the first.
 */
const women: readonly (readonly [
  name: string,
  keepsake: string,
  icon: Material["icon"],
  quality: number,
  attrs: Pairs,
])[] = [
  [
    "顾清商",
    "清商诗笺",
    "scroll",
    4,
    [
      [ATTACK, 120],
      [LIFE, 1500],
      [HIT, 40],
      [PIERCE, 50],
    ],
  ],
  [
    "柳惊鸿",
    "惊鸿舞带",
    "feather",
    5,
    [
      [ATTACK, 160],
      [LIFE, 1800],
      [DODGE, 55],
      [CRIT, 60],
    ],
  ],
  [
    "沈凤仪",
    "凤仪玉佩",
    "jade",
    6,
    [
      [ATTACK, 220],
      [LIFE, 2600],
      [DEFENCE, 90],
      [TOUGH, 70],
    ],
  ],
];

const times = (attrs: Pairs, factor: number): Pairs => attrs.map(([id, value]) => [id, Math.round(value * factor)]);

/** Pieces come to light here and there: each woman's in an order of her own. */
const orderOf = (id: number): number[] => Array.from({ length: PIECES }, (_, i) => ((i * 7 + id * 3) % PIECES) + 1);

export default {
  ...opens({ [SECRETARIES]: { place: 42, uiName: "btn_nvshen.png" } }),
  ...materials(
    women.map(([name, keepsake, icon], i) => ({
      id: keepsakes[i] ?? 0,
      name: keepsake,
      icon,
      desc: `${name}的信物。集齐二十件，便可请她相伴。`,
      leadsTo: SECRETARIES,
      getWays: [500],
      ware: { daily: 10 },
    })),
  ),
  secretary: women.flatMap(([name, , , quality, attrs], i) =>
    Array.from({ length: TOP + 1 }, (_, level) => {
      // Grows faster than the level itself: the factor is 1.1 at level 1, 2.4 at level 2 and 7.5
      // at TOP, so 120 attack ends at 900.
      const attr = times(attrs, level * (1 + level / 10));
      // The items are the price of the next level: 20 pieces to win her, then 10, 20, 30 and 40,
      // and none at TOP.
      return {
        ID: i + 1,
        level,
        name,
        quality,
        fighting: scoreOf(attr),
        items: level === TOP ? [] : [keepsakes[i] ?? 0, level === 0 ? PIECES : 10 * level],
        attr: level === 0 ? times(attrs, 0) : attr,
        modelId: FIRST_MODEL + i,
        puzzle: orderOf(i + 1),
      };
    }),
  ),
  secretary_trammels: [
    {
      id: 1,
      type: "红袖添香",
      describe: "顾清商达到1级",
      needs: [[1, 1]],
      attr: [
        [ATTACK, 60],
        [LIFE, 800],
      ],
    },
    {
      id: 2,
      type: "琴心剑胆",
      describe: "顾清商达到3级",
      needs: [[1, 3]],
      attr: [
        [PIERCE, 60],
        [CRIT, 40],
      ],
    },
    {
      id: 3,
      type: "倾国倾城",
      describe: "三位女神均已激活",
      needs: [
        [1, 1],
        [2, 1],
        [3, 1],
      ],
      attr: [
        [ATTACK, 200],
        [LIFE, 2600],
        [DEFENCE, 100],
        [TOUGH, 60],
      ],
    },
  ],
  exterior: women.map(([name, , , quality], i) => ({
    id: FIRST_MODEL + i,
    name,
    icon: `${FIRST_MODEL + i}`,
    quality,
    path: `still/${FIRST_MODEL + i}`,
    deviationX: 40,
    deviationY: 50,
    scale: 0.8,
  })),
} satisfies Content;
