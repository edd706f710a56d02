import { materials } from "../plan/materials";
import { opens } from "../plan/opens";
import type { Content } from "../table";

const [HUNT, PEAK, SUPREME] = [92, 93, 94];
const [KEY, PEAK_KEY, SUPREME_KEY] = [18242501, 18252502, 18262503];
const [STONE, REFINING, COPPER_BAG, SCROLL, GEM] = [10120001, 10240001, 20130001, 20230001, 31850001];
const [TALISMAN, RULER] = [9, 10];
/** Equipment of the two parts that lie in no tomb, by stage and quality. */
const piece = (stage: number, quality: number, part: number): number =>
  50_001_001 + stage * 100_000 + quality * 10_000 + part * 10;
/** Tools that rise where they are worn; the first of each chain, the second, the third. */
const tool = (step: number, part: number): number => 50_652_002 + step * 100_000 + part * 10;
const both = (of: (part: number) => number): number[] => [of(TALISMAN), of(RULER)];

type Prize = readonly [itemId: number, count: number, weight: number];
const each = (ids: readonly number[], weight: number): Prize[] => ids.map((id) => [id, 1, weight]);

const hunts = [
  {
    key: KEY,
    maxBlessing: 100,
    first: [[], [piece(3, 5, TALISMAN), 1], []],
    best: [...both((part) => tool(1, part)), ...both((part) => piece(4, 5, part))],
    good: [...both((part) => piece(3, 4, part)), GEM, REFINING],
    rest: [STONE, COPPER_BAG, SCROLL],
  },
  {
    key: PEAK_KEY,
    maxBlessing: 80,
    first: [[], [piece(4, 5, RULER), 1], []],
    best: [...both((part) => tool(1, part)), ...both((part) => tool(2, part))],
    good: [...both((part) => piece(4, 5, part)), GEM, REFINING],
    rest: [STONE, COPPER_BAG, SCROLL],
  },
  {
    key: SUPREME_KEY,
    maxBlessing: 60,
    first: [[], [tool(1, RULER), 1], []],
    best: [...both((part) => tool(2, part)), ...both((part) => tool(3, part))],
    good: [...both((part) => tool(1, part)), GEM, REFINING],
    rest: [STONE, COPPER_BAG, SCROLL],
  },
] as const;

const THREE_KEYS = Array.from({ length: 60 }, () => 3);

export default {
  ...opens({
    [HUNT]: { place: 12, keepFolded: 1, uiName: "btn_xunbao.png", gift: [[KEY, 3]] },
    [PEAK]: {},
    [SUPREME]: {},
  }),
  ...materials([
    { id: KEY, name: "寻龙钥", icon: "key", desc: "开启一次装备寻宝。", eatenBy: { [HUNT]: THREE_KEYS } },
    { id: PEAK_KEY, name: "巅峰钥", icon: "key", desc: "开启一次巅峰寻宝。", eatenBy: { [PEAK]: THREE_KEYS } },
    {
      id: SUPREME_KEY,
      name: "至尊钥",
      icon: "key",
      desc: "开启一次至尊寻宝。",
      eatenBy: { [SUPREME]: THREE_KEYS },
      ware: { daily: 50 },
    },
  ]),
  treasure: hunts.map(({ key, maxBlessing, first, best, good, rest }, type) => ({
    type,
    costs: [1, 10, 50].map((count) => [key, count] as const),
    maxBlessing,
    firstRewards: first,
    best: [...best],
    shown: [
      [...best.slice(0, 4), GEM],
      [...good.slice(0, 2), REFINING, SCROLL],
      [...rest, GEM, REFINING],
    ],
  })),
  treasure_pool: hunts.flatMap(({ best, good, rest }, type) =>
    [
      ...each(best, 5),
      ...each(good.slice(0, 2), 60),
      ...each(good.slice(2), 120),
      ...rest.map((id): Prize => [id, id === STONE ? 20 : 2, 220]),
    ].map(([itemId, count, weight], i) => ({ id: type * 100 + i + 1, type, weight, itemId, count })),
  ),
  rule_help: [
    {
      id: 902501,
      title: "寻宝",
      text: "每次寻宝消耗一把钥匙，寻宝所得以公示概率为准。<br/>每次寻宝增加1点幸运值，幸运值满时必得珍品，随后重新累积。<br/>装备寻宝每日可免费一次。",
    },
  ],
} satisfies Content;
