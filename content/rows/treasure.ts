import { wayIcons } from "../pictures/ways";
import { materials } from "../plan/materials";
import { opens } from "../plan/opens";
import { RUNE_SHARD } from "../plan/runes";
import type { Content } from "../table";

const [HUNT, PEAK, SUPREME, RUNES, AMULETS, SPIRITS, SECTS] = [92, 93, 94, 95, 91, 492, 902502] as const;
const [STONE, REFINING, COPPER_BAG, SCROLL, GEM] = [10120001, 10240001, 20130001, 20230001, 31850001];
const [TALISMAN, RULER] = [9, 10];
/** Equipment of the two parts that lie in no tomb, by stage and quality. */
const piece = (stage: number, quality: number, part: number): number =>
  50_001_001 + stage * 100_000 + quality * 10_000 + part * 10;
/** Tools that rise where they are worn; the first of each chain, the second, the third. */
const tool = (step: number, part: number): number => 50_652_002 + step * 100_000 + part * 10;
const both = (of: (part: number) => number): number[] => [of(TALISMAN), of(RULER)];

const four = (first: number): number[] => [0, 1, 2, 3].map((i) => first + i);
const BLANK_AMULET = 11030020;
/** The two positions of a sect's gear that no gate brings, for all sects. */
const sectGear = (quality: number): number[] =>
  [1, 2, 3, 4, 5, 6].flatMap((sect) => [5, 6].map((place) => 62_000_300 + quality * 10_000 + sect * 10 + place));
const beastGear = (quality: number): number[] => [1, 2, 3, 4].map((part) => 80_100_001 + quality * 10_000 + part * 10);
const [BEAST_ESSENCE, BEAST_TOKEN, SPIRIT_PEARL] = [17830001, 17840001, 17850001];

interface Kind {
  readonly type: number;
  readonly key: number;
  readonly maxBlessing: number;
  /** What the first draw of a grade brings. */
  readonly first: readonly (readonly number[])[];
  /** Some in a hundred are best, a few good; the rest comes by the handful. */
  readonly best: readonly number[];
  readonly good: readonly number[];
  readonly rest: readonly (readonly [itemId: number, count: number])[];
  /** How many of them stand in each of the three lines. */
  readonly lines: readonly [number, number, number];
  readonly many?: number;
}

const COMMON = [
  [STONE, 20],
  [COPPER_BAG, 2],
  [SCROLL, 2],
  [GEM, 1],
  [REFINING, 1],
] as const;
const USUAL_LINES = [5, 4, 5] as const;

const kinds: readonly Kind[] = [
  {
    type: 0,
    key: 18242501,
    maxBlessing: 100,
    rest: COMMON,
    lines: USUAL_LINES,
    first: [[], [piece(3, 5, TALISMAN), 1], []],
    best: [...both((part) => tool(1, part)), ...both((part) => piece(4, 5, part))],
    good: both((part) => piece(3, 4, part)),
  },
  {
    type: 1,
    key: 18252502,
    maxBlessing: 80,
    rest: COMMON,
    lines: USUAL_LINES,
    first: [[], [piece(4, 5, RULER), 1], []],
    best: [...both((part) => tool(1, part)), ...both((part) => tool(2, part))],
    good: both((part) => piece(4, 5, part)),
  },
  {
    type: 2,
    key: 18262503,
    maxBlessing: 60,
    rest: COMMON,
    lines: USUAL_LINES,
    first: [[], [tool(1, RULER), 1], []],
    best: [...both((part) => tool(2, part)), ...both((part) => tool(3, part))],
    good: both((part) => tool(1, part)),
  },
  {
    type: 3,
    key: 18242504,
    maxBlessing: 80,
    lines: [2, 4, 4],
    many: 30,
    first: [[71140001, 1], [], []],
    best: [79150001, 79250001, 71250001],
    good: [73050001, 72040001, 75040001, 77040001],
    rest: [
      [RUNE_SHARD, 4],
      [SCROLL, 2],
      [COPPER_BAG, 2],
      [REFINING, 1],
    ],
  },
  {
    type: 4,
    key: 18242505,
    maxBlessing: 100,
    lines: [4, 5, 5],
    first: [[], [], [11050002, 5]],
    best: four(11050001),
    good: [...four(11040001), BLANK_AMULET],
    rest: [...four(11030001).map((id) => [id, 1] as const), [STONE, 20]],
  },
  {
    type: 6,
    key: 18252506,
    maxBlessing: 80,
    lines: [4, 2, 4],
    first: [[], [], []],
    best: sectGear(5),
    good: sectGear(4),
    rest: [
      [16530001, 10],
      [16540001, 4],
      [COPPER_BAG, 2],
      [REFINING, 1],
    ],
  },
  {
    type: 7,
    key: 18252507,
    maxBlessing: 80,
    lines: [5, 3, 5],
    first: [[], [SPIRIT_PEARL, 10], []],
    best: [SPIRIT_PEARL, ...beastGear(5)],
    good: beastGear(4),
    rest: [
      [BEAST_ESSENCE, 10],
      [BEAST_TOKEN, 1],
      [COPPER_BAG, 2],
      [REFINING, 1],
    ],
  },
];

/** Lines of what a hunt holds, the best first. Where there is too little for all, it begins anew. */
function shownOf({ best, good, rest, lines }: Kind): number[][] {
  const all = [...best.slice(0, lines[0]), ...good.slice(0, 5), ...rest.map(([id]) => id), ...best];
  return lines.map((count, i) => {
    const from = lines.slice(0, i).reduce((sum, line) => sum + line, 0);
    return Array.from({ length: count }, (_, place) => all[(from + place) % all.length] ?? 0);
  });
}

/** The weights of all best things together, of all good ones, and of the rest. */
const SHARES = [20, 160, 820];
const poolOf = ({ type, best, good, rest }: Kind) =>
  [best.map((id) => [id, 1] as const), good.map((id) => [id, 1] as const), rest]
    .flatMap((prizes, share) => prizes.map((prize) => [...prize, (SHARES[share] ?? 0) / prizes.length] as const))
    .map(([itemId, count, weight], i) => ({ id: type * 100 + i + 1, type, weight, itemId, count }));

const THREE_KEYS = Array.from({ length: 60 }, () => 3);
const key = (id: number, name: string, desc: string) => ({ id, name, icon: "key" as const, desc });

/** What the tokens that each draw leaves are worth, by hunt. */
const tokens = [90840001, 90940001, 91040001, 91140001, 91240001, 0, 96240001];
const exchange: readonly (readonly [type: number, itemId: number, count: number, price: number])[] = [
  [0, piece(3, 5, TALISMAN), 1, 150],
  [0, piece(3, 5, RULER), 1, 150],
  [0, tool(1, TALISMAN), 1, 600],
  [0, GEM, 1, 30],
  [1, piece(4, 5, TALISMAN), 1, 200],
  [1, piece(4, 5, RULER), 1, 200],
  [1, tool(1, RULER), 1, 400],
  [2, tool(2, TALISMAN), 1, 500],
  [2, tool(2, RULER), 1, 500],
  [3, 71250001, 1, 300],
  [3, 79150001, 1, 500],
  [3, RUNE_SHARD, 10, 20],
  ...four(11050001).map((id) => [4, id, 1, 80] as const),
  [4, BLANK_AMULET, 1, 30],
  ...sectGear(4)
    .slice(0, 6)
    .map((id) => [6, id, 1, 200] as const),
];

const targets: readonly (readonly [score: number, ...award: (readonly [itemId: number, count: number])[]])[] = [
  [10, [18242501, 2]],
  [30, [18242501, 3], [GEM, 1]], // biome-ignore format: one a line
  [60, [18242501, 5], [GEM, 2]], // biome-ignore format: one a line
  [100, [18252502, 5], [GEM, 3]], // biome-ignore format: one a line
  [200, [18252502, 10], [GEM, 5]], // biome-ignore format: one a line
  [350, [18262503, 5], [GEM, 8]], // biome-ignore format: one a line
  [600, [18262503, 10], [GEM, 12]], // biome-ignore format: one a line
  [1000, [tool(2, TALISMAN), 1], [GEM, 20]], // biome-ignore format: one a line
  [2000, [tool(3, TALISMAN), 1], [GEM, 30]], // biome-ignore format: one a line
];
const FIRST_TASK = 100;
const dailyHunts = [
  [1, [[COPPER_BAG, 2]]],
  [10, [[STONE, 30]]],
  [50, [[18242501, 3]]],
] as const;

const keys = materials([
  { ...key(18242501, "寻龙钥", "开启一次装备寻宝。"), eatenBy: { [HUNT]: THREE_KEYS } },
  { ...key(18252502, "巅峰钥", "开启一次巅峰寻宝。"), eatenBy: { [PEAK]: THREE_KEYS } },
  { ...key(18262503, "至尊钥", "开启一次至尊寻宝。"), eatenBy: { [SUPREME]: THREE_KEYS }, ware: { daily: 50 } },
  { ...key(18242504, "灵宝钥", "开启一次灵宝寻宝。"), eatenBy: { [RUNES]: THREE_KEYS } },
  { ...key(18242505, "法宝钥", "开启一次法宝寻宝。"), eatenBy: { [AMULETS]: THREE_KEYS } },
  { ...key(18252506, "六道钥", "开启一次六道寻宝。"), eatenBy: { [SECTS]: THREE_KEYS } },
  { ...key(18252507, "四灵钥", "开启一次四灵寻宝。"), eatenBy: { [SPIRITS]: THREE_KEYS } },
]);

export default {
  ...opens({
    [HUNT]: { place: 12, keepFolded: 1, uiName: "btn_xunbao.png", gift: [[18242501, 3]] },
    [PEAK]: {},
    [SUPREME]: {},
    [RUNES]: {},
    [AMULETS]: {},
    [SPIRITS]: {},
    [SECTS]: {},
    491: {},
  }),
  ...keys,
  treasure: kinds.map((kind) => ({
    type: kind.type,
    costs: [1, 10, kind.many ?? 50].map((count) => [kind.key, count] as const),
    maxBlessing: kind.maxBlessing,
    firstRewards: kind.first,
    best: kind.best,
    shown: shownOf(kind),
  })),
  treasure_pool: kinds.flatMap(poolOf),
  treasure_task: [
    ...targets.map(([specialReward, ...award], i) => ({ id: i + 1, specialReward, award })),
    ...dailyHunts.map(([need, award], i) => ({
      id: FIRST_TASK + i,
      need,
      award,
      deed: "hunt",
      text: `今日寻宝${need}次`,
    })),
  ],
  mall: [
    ...keys.mall,
    ...exchange.map(([type, itemId, count, price], i) => ({
      id: 25_001 + i,
      itemId,
      count,
      type: 25,
      child: type,
      price: [tokens[type] ?? 0, price],
      limit: [0, 0],
    })),
  ],
  get_way: [{ id: 902501, icon: wayIcons.hunts, text: "寻宝", target: [HUNT] }],
  blend: [
    {
      id: 15002,
      note: "法宝寻宝中滚动展示的物品",
      numbers: [...four(11050001), ...four(11040001), ...four(11030001), BLANK_AMULET],
    },
  ],
  rule_help: [
    {
      id: 902501,
      title: "寻宝",
      text: "每次寻宝消耗一把钥匙，寻宝所得以公示概率为准。<br/>每次寻宝增加1点幸运值，幸运值满时必得珍品，随后重新累积。<br/>装备寻宝与灵宝寻宝每日可免费一次。<br/>除四灵寻宝外，每次寻宝另得一枚令牌，可在兑换中换取珍藏。",
    },
  ],
} satisfies Content;
