import { partners, tokenOf } from "../companions";
import { materials } from "../plan/materials";
import { opens } from "../plan/opens";
import { spirits } from "../spirits";
import type { Content } from "../table";

const PARTNER = 51;
const [TICKET, PHEROMONE, BOX_KEY] = [18242511, 18242512, 18242516];
const [INGOT, DRAW_COIN] = [90140001, 95430001];
const [STAR_SAND, COPPER_BAG, STONE, SCROLL, GEM, SPIRIT_JADE, SOUL] = [
  17330001, 20130001, 10120001, 20230001, 31850001, 16740001, 16440092,
];
const [DRAWS, SPIRITS, LIMITED, BOXES, GIFTS, SHOP] = [391, 460, 465, 392, 393, 74] as const;

type Unit = readonly [itemId: number, count: number, weight: number];

/** How often somebody of a quality comes, among all cards of a pool together. */
const WEIGHTS: Readonly<Record<number, number>> = { 3: 60, 4: 30, 5: 8, 6: 2 };
const common: readonly Unit[] = [
  [STAR_SAND, 10, 200],
  [COPPER_BAG, 2, 200],
  [STONE, 20, 200],
  [SCROLL, 2, 150],
];
const partnerUnits = partners.map((one): Unit => [tokenOf(PARTNER, one), 1, WEIGHTS[one.quality] ?? 0]);
const spiritUnits = spirits.map(
  ({ id, quality }): Unit => [16_400_000 + quality * 10_000 + (id % 10), 1, WEIGHTS[quality] ?? 0],
);
const spiritCommon: readonly Unit[] = [[SPIRIT_JADE, 3, 250], [SOUL, 1, 80], ...common.slice(1)];

/** Units are numbered by their pool; the best of them are shown. */
function poolOf(
  id: number,
  funcId: number,
  name: string,
  price: readonly (readonly [number, number])[],
  units: readonly Unit[],
) {
  const rows = units.map(([itemId, count, weight], i) => ({
    id: id * 100 + i + 1,
    pool: id,
    weight,
    rewards: [[itemId, count] as const],
  }));
  const best = [...rows].sort((a, b) => qualityOf(b) - qualityOf(a) || a.id - b.id).slice(0, 6);
  return { pool: { id, funcId, name, price, icon: "", units: best.map((unit) => unit.id) }, rows };
}
const qualityOf = ({ rewards }: { readonly rewards: readonly (readonly [number, number])[] }): number =>
  Math.floor((rewards[0]?.[0] ?? 0) / 10_000) % 10;

/** Whom the gifts and the shop of the draws bring. */
const FRIEND = partnerUnits[1]?.[0] ?? GEM;
const half = <T>(list: readonly T[], odd: 0 | 1): T[] => list.filter((_, i) => i % 2 === odd);
const boxes = ["帝陵秘匣", "青铜匣", "白玉匣", "琉璃匣", "沉香匣", "玄铁匣", "紫金匣"];
const boxPrizes: readonly Unit[] = [
  [GEM, 2, 10],
  [STAR_SAND, 20, 90],
  [COPPER_BAG, 5, 200],
  [STONE, 40, 200],
  [SCROLL, 4, 200],
];
const pools = [
  poolOf(
    DRAWS,
    DRAWS,
    "江湖寻访",
    [
      [TICKET, 1],
      [INGOT, 100],
    ],
    [...partnerUnits, ...common],
  ),
  poolOf(SPIRITS, SPIRITS, "时空·万灵", [[PHEROMONE, 1]], [...spiritUnits, ...spiritCommon]),
  poolOf(461, SPIRITS, "时空·山林", [[PHEROMONE, 1]], [...half(spiritUnits, 0), ...spiritCommon]),
  poolOf(462, SPIRITS, "时空·幽冥", [[PHEROMONE, 1]], [...half(spiritUnits, 1), ...spiritCommon]),
  poolOf(
    LIMITED,
    LIMITED,
    "限定寻访",
    [[TICKET, 2]],
    [
      ...partnerUnits.filter(([id]) => qualityOf({ rewards: [[id, 1]] }) > 4),
      ...spiritUnits.filter(([id]) => qualityOf({ rewards: [[id, 1]] }) > 4),
      ...common,
    ],
  ),
  ...boxes.map((name, i) =>
    poolOf(
      4700 + i,
      0,
      name,
      [],
      [[[...partnerUnits, ...spiritUnits][i * 2]?.[0] ?? GEM, i === 0 ? 3 : 1, 20], ...boxPrizes],
    ),
  ),
];
const unitOf = (poolId: number, place: number): number =>
  pools.find(({ pool }) => pool.id === poolId)?.pool.units[place] ?? 0;

const gifts: readonly (readonly [
  type: number,
  gift: number,
  need: number,
  price: (readonly [number, number])[],
  ...rewards: (readonly [number, number])[],
])[] = [
  [1, 1, 1, [], [STAR_SAND, 10]],
  [1, 2, 5, [], [TICKET, 2]],
  [1, 3, 10, [], [TICKET, 5]],
  [1, 4, 30, [[INGOT, 500]], [FRIEND, 5]],
  [1, 5, 60, [], [GEM, 10]],
  [2, 1, 1, [], [STAR_SAND, 20]],
  [2, 2, 3, [], [TICKET, 3]],
  [2, 3, 8, [], [GEM, 3]],
  [2, 4, 15, [], [TICKET, 15]],
  [3, 1, 0, [], [TICKET, 1]],
  [3, 2, 10, [], [STAR_SAND, 30]],
  [3, 3, 30, [], [GEM, 3]],
  [3, 4, 60, [], [TICKET, 10]],
];

const [TREASURES, PACKS, PRESENTS, PAYMENTS] = [1, 2, 3, 4];
const draws = (type: number, needs: readonly (readonly [need: number, ...rewards: (readonly [number, number])[]])[]) =>
  needs.map(([need, ...rewards], i) => ({
    id: type * 100 + i + 1,
    type,
    need,
    rewards,
    text: type === PAYMENTS ? `本周累计充值${need}元` : `本周通灵寻访${need}次`,
  }));
const FIRST_PACK = 2501;
const packs = [
  [
    "通灵礼包",
    6,
    [
      [PHEROMONE, 10],
      [SPIRIT_JADE, 20],
    ],
  ],
  [
    "灵契礼包",
    30,
    [
      [PHEROMONE, 60],
      [SPIRIT_JADE, 80],
    ],
  ],
] as const;

const THREE = Array.from({ length: 60 }, () => 3);

const costs = materials([
  {
    id: TICKET,
    name: "寻访券",
    icon: "scroll",
    desc: "凭券可寻访一次江湖奇人。",
    eatenBy: { [DRAWS]: THREE },
    ware: { price: [90240001, 80] },
  },
  {
    id: PHEROMONE,
    name: "费洛蒙精华",
    icon: "potion",
    desc: "异香可通时空，引灵兽前来。",
    eatenBy: { [SPIRITS]: THREE },
    ware: { price: [90240001, 60] },
  },
  { id: BOX_KEY, name: "秘宝钥匙", icon: "key", desc: "可开启一只秘宝匣。", eatenBy: { [BOXES]: THREE } },
]);

export default {
  ...opens({
    [DRAWS]: { place: 13, uiName: "btn_xunfang.png", gift: [[TICKET, 10]] },
    [SPIRITS]: {},
    [LIMITED]: {},
    [BOXES]: {},
    [GIFTS]: {},
    [SHOP]: {},
    902508: {},
    902509: {},
    902510: {},
  }),
  ...costs,
  draw_pool: pools.map(({ pool }) => pool),
  draw_unit: pools.flatMap(({ rows }) => rows),
  draw_unit_special: [
    { id: 1, poolId: DRAWS, times: 10, unitId: unitOf(DRAWS, 2) },
    { id: 2, poolId: DRAWS, times: 50, unitId: unitOf(DRAWS, 1) },
    { id: 3, poolId: DRAWS, times: 150, unitId: unitOf(DRAWS, 0) },
    { id: 4, poolId: LIMITED, times: 30, unitId: unitOf(LIMITED, 0) },
  ],
  draw_gift: gifts.map(([type, gift, need, price, ...rewards]) => ({
    id: type * 100 + gift,
    type,
    gift,
    need,
    price,
    rewards,
  })),
  space_gift: [
    ...draws(TREASURES, [
      [10, [SPIRIT_JADE, 10]],
      [30, [PHEROMONE, 5]],
      [60, [SOUL, 5]],
      [100, [PHEROMONE, 20]],
    ]),
    ...packs.map(([text, , rewards], i) => ({
      id: PACKS * 100 + i + 1,
      type: PACKS,
      rechargeId: FIRST_PACK + i,
      text,
      rewards,
    })),
    ...draws(PRESENTS, [
      [1, [COPPER_BAG, 5]],
      [20, [STAR_SAND, 20]],
      [50, [GEM, 3]],
    ]),
    ...draws(PAYMENTS, [
      [6, [PHEROMONE, 5]],
      [30, [PHEROMONE, 15]],
      [98, [SOUL, 10]],
    ]),
  ],
  recharge: packs.map(([name, price, rewards], i) => ({
    index: FIRST_PACK + i,
    name,
    productId: `spirit_${i + 1}`,
    productName: name,
    price,
    rewards,
  })),
  draw_box: boxes.map((name, i) => ({ id: i + 1, pool: 4700 + i, price: [[BOX_KEY, i === 0 ? 3 : 1] as const], name })),
  mall: [
    ...costs.mall,
    ...[
      [FRIEND, 1, 60],
      [STAR_SAND, 10, 10],
      [GEM, 1, 20],
      [SPIRIT_JADE, 10, 15],
      [BOX_KEY, 1, 12],
      [TICKET, 1, 15],
    ].map(([itemId = 0, count = 0, price = 0], i) => ({
      id: 26_001 + i,
      itemId,
      count,
      type: 26,
      child: 1,
      price: [DRAW_COIN, price],
      limit: [0, 0],
    })),
  ],
} satisfies Content;
