import type { itemIcon } from "../pictures/items";

type Icon = Parameters<typeof itemIcon>[0];

interface Rune {
  /** 7, two digits of kind, quality, then four of level. Kinds from 90 on are core runes. */
  readonly id: number;
  readonly name: string;
  readonly icon: Icon;
  /** The floor of the rune tower that unlocks it. */
  readonly layer: number;
  /** What its first level gives; every other one gives as much again. */
  readonly attrs: readonly (readonly [attrId: number, value: number])[];
}

const [ATTACK, LIFE, DEFENCE, PIERCE, HIT, DODGE, CRIT, TOUGH] = [1, 2, 3, 4, 5, 6, 7, 8];

export const runes: readonly Rune[] = [
  { id: 71030000, name: "破军符文", icon: "fireRune", layer: 0, attrs: [[ATTACK, 10]] },
  { id: 72040000, name: "长生符文", icon: "rune", layer: 0, attrs: [[LIFE, 180]] },
  { id: 73050000, name: "镇岳符文", icon: "earthRune", layer: 10, attrs: [[DEFENCE, 8]] },
  { id: 74030000, name: "穿云符文", icon: "windRune", layer: 10, attrs: [[PIERCE, 7]] },
  { id: 75040000, name: "惊雷符文", icon: "thunderRune", layer: 20, attrs: [[CRIT, 8]] },
  { id: 76030000, name: "磐石符文", icon: "earthRune", layer: 20, attrs: [[TOUGH, 6]] },
  { id: 77040000, name: "追影符文", icon: "windRune", layer: 30, attrs: [[HIT, 8]] },
  { id: 71140000, name: "游龙符文", icon: "rune", layer: 30, attrs: [[DODGE, 8]] },
  {
    id: 71250000,
    name: "焚天符文",
    icon: "fireRune",
    layer: 40,
    attrs: [
      [ATTACK, 14],
      [PIERCE, 8],
    ],
  },
  {
    id: 79150000,
    name: "烛龙灵核",
    icon: "coreRune",
    layer: 40,
    attrs: [
      [ATTACK, 24],
      [CRIT, 12],
    ],
  },
  {
    id: 79250000,
    name: "玄武灵核",
    icon: "coreRune",
    layer: 40,
    attrs: [
      [LIFE, 420],
      [DEFENCE, 16],
    ],
  },
];

interface Forged extends Rune {
  readonly mClass: 1 | 2;
  readonly of: readonly [first: number, second: number];
}

/** Runes that only the forge makes. */
export const forgedRunes: readonly Forged[] = [
  {
    id: 71540000,
    name: "裂地宝符",
    icon: "earthRune",
    layer: 0,
    mClass: 1,
    of: [71030001, 72040001],
    attrs: [
      [ATTACK, 26],
      [LIFE, 300],
    ],
  },
  {
    id: 71650000,
    name: "镇龙宝符",
    icon: "coreRune",
    layer: 10,
    mClass: 1,
    of: [73050001, 74030001],
    attrs: [
      [DEFENCE, 24],
      [PIERCE, 22],
    ],
  },
  {
    id: 71740000,
    name: "惊霄灵符",
    icon: "thunderRune",
    layer: 20,
    mClass: 2,
    of: [75040001, 76030001],
    attrs: [
      [CRIT, 24],
      [TOUGH, 20],
    ],
  },
  {
    id: 71850000,
    name: "御风灵符",
    icon: "windRune",
    layer: 30,
    mClass: 2,
    of: [77040001, 71140001],
    attrs: [
      [HIT, 26],
      [DODGE, 26],
    ],
  },
];

/** Good for nothing but to be broken down. */
export const RUNE_SHARD = 78040000;
/** What raises runes. */
export const RUNE_ESSENCE = 91740001;
