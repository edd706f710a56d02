import { INGOT } from "../../src/modules/player/currencies";
import type { Content } from "../table";

/** What must have been paid, in yuan, for each next level. */
const NEEDS = [6, 30, 100, 200, 500, 1000, 2000, 3500, 5000, 8000, 12_000, 18_000, 28_000, 40_000, 60_000];
const HIGHEST = NEEDS.length;

/** What can be bought again once the day's attempts are used up, by the privilege that allows it. */
const attempts = {
  61: "聚宝试炼",
  62: "凝元试炼",
  63: "宠物副本",
  64: "座驾副本",
  65: "组队副本",
  67: "跨服首领",
  68: "一键扫荡",
  69: "天梯",
  70: "云梦秘境",
  73: "竞技场",
  74: "神武副本",
  75: "背饰副本",
  76: "时装副本",
  77: "天眼副本",
  78: "纹身副本",
  96: "血魄试炼",
  97: "天眼试炼、组队古墓与通灵副本",
} as const;
/** Nothing below the second level, the most from the twelfth on. */
const rising = (level: number): number => (level < 2 ? 0 : Math.min(6, Math.floor(level / 2)));
const PRICES = [50, 100, 150].map((price) => [INGOT, price] as const);

/** What a level gives without a price. The places in the equipment bag stand first. */
const gifts: readonly (readonly [privilege: number, count: (level: number) => number])[] = [
  [2, (level) => level * 10],
  // Places in the bag for everything else.
  [3, (level) => level * 10],
  // Coffins of the bosses at home, discounted gifts, red packets, summons: so many more a day.
  [8, rising],
  [72, rising],
  [111, rising],
  [112, rising],
  // Boosts of the six paths.
  [124, (level) => 1 + rising(level)],
];
/** The last place for a gem in each piece of equipment. */
const GEM_PIT = [9, 1] as const;
const PIT_LEVEL = 4;

const bought = Object.keys(attempts).map(Number);

export default {
  privilege: Array.from({ length: HIGHEST + 1 }, (_, level) => ({
    level,
    need: NEEDS[level] ?? 0,
    nodes: [
      ...gifts.map(([id, count]) => [id, count(level)]),
      ...bought.map((id) => [id, rising(level)]),
      ...(level < PIT_LEVEL ? [] : [GEM_PIT]),
    ],
    costs: bought.map((id) => [id, PRICES] as const),
  })),
  blend: [{ id: 50001, note: "SVIP每日可额外服用的丹药：等级与数量", numbers: [1, 1, 5, 2, 10, 3] }],
} satisfies Content;
