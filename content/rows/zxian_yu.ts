/*
 * Defines a jade currency and the ways to spend it: a hunt with weighted prizes, rewards for
 * reaching certain totals, and a shop. The lists of prizes and wares are written as short tuples
 * and become full rows in the export. Row ids come from positions in these lists, so inserting or
 * reordering entries renumbers those behind; append instead.
 */
import { itemIcon } from "../pictures/items";
import { opens } from "../plan/opens";
import type { Content } from "../table";

const JADE = 94142501;
/**
 * `as const` keeps the literal types, so the computed keys in `opens` are checked as separate
 * properties and not as one number index.
 */
const [PAGE, PRAYERS, PAVILION] = [233, 902530, 902531] as const;
const HUNT = 5;
const [GEM, CHOSEN_GEAR, PEARL, SOUL, STAR_SAND, REFINING, COPPER_BAG, STONE, SCROLL, TICKET, PHEROMONE] = [
  31850001, 31840001, 17850001, 16440092, 17330001, 10240001, 20130001, 10120001, 20230001, 18242511, 18242512,
];
/**
 * Item ids grow by 100,000 for each step and 10 for each part: `tool(2, 9)` is 50,852,092.
 */
const tool = (step: number, part: number): number => 50_652_002 + step * 100_000 + part * 10;

const best = [tool(2, 9), tool(2, 10), tool(3, 9), tool(3, 10)];
/**
 * The weights add up to 1000, so each of the four best pieces has 4 in 1000. Raise one weight and
 * all other chances fall unless another is lowered.
 */
const prizes: readonly (readonly [itemId: number, count: number, weight: number])[] = [
  ...best.map((id) => [id, 1, 4] as const),
  [GEM, 3, 60],
  [PEARL, 5, 60],
  [SOUL, 2, 60],
  [TICKET, 3, 80],
  [PHEROMONE, 3, 80],
  [STAR_SAND, 10, 120],
  [REFINING, 3, 120],
  [COPPER_BAG, 5, 140],
  [STONE, 50, 140],
  [SCROLL, 5, 124],
];

/** The pavilion shows nine of them at a time. */
const wares: readonly (readonly [itemId: number, count: number, price: number])[] = [
  [tool(1, 9), 1, 800],
  [tool(1, 10), 1, 800],
  [GEM, 1, 30],
  [GEM, 10, 270],
  [CHOSEN_GEAR, 1, 40],
  [PEARL, 5, 60],
  [SOUL, 1, 40],
  [STAR_SAND, 10, 25],
  [REFINING, 5, 30],
  [COPPER_BAG, 10, 20],
  [STONE, 100, 25],
  [SCROLL, 10, 30],
  [TICKET, 1, 15],
  [PHEROMONE, 1, 12],
];

/**
 * One, ten or fifty draws cost 10, 100 or 500 jade, without a discount. Pool ids run from 501 to
 * 514, and `HUNT * 100` leaves room for 99 prizes before the next hundred.
 */
export default {
  ...opens({ [PAGE]: { place: 14, uiName: "btn_xianyu.png", gift: [[JADE, 20]] }, [PRAYERS]: {}, [PAVILION]: {} }),
  item_material: [
    {
      id: JADE,
      name: "仙玉",
      icon: itemIcon("jade"),
      quality: 4,
      getWays: [500],
      desc: "温润通灵的美玉，可用于祈福，也可在珍宝阁换取珍藏。",
    },
  ],
  treasure: [
    {
      type: HUNT,
      costs: [1, 10, 50].map((count) => [JADE, 10 * count] as const),
      maxBlessing: 0,
      firstRewards: [[], [], []],
      best,
      shown: [best, [GEM, PEARL, SOUL], [TICKET, PHEROMONE]],
    },
  ],
  treasure_pool: prizes.map(([itemId, count, weight], i) => ({
    id: HUNT * 100 + i + 1,
    type: HUNT,
    weight,
    itemId,
    count,
  })),
  jade_fortune: [
    { id: 1, need: 20, rewards: [[COPPER_BAG, 10]] },
    { id: 2, need: 50, rewards: [[GEM, 2]] },
    { id: 3, need: 100, rewards: [[TICKET, 10]] },
    { id: 4, need: 200, rewards: [[GEM, 10]] },
    { id: 5, need: 400, rewards: [[tool(2, 10), 1]] },
  ],
  mall: wares.map(([itemId, count, price], i) => ({
    id: 28_001 + i,
    itemId,
    count,
    type: 28,
    child: 1,
    price: [JADE, price],
    limit: [0, 0],
  })),
  blend: [
    { id: 902503, note: "刷新珍宝阁的元宝", numbers: [50] },
    { id: 902504, note: "每日充值可得的仙玉上限", numbers: [500] },
    { id: 20063, note: "仙玉说明", numbers: [1] },
  ],
  rule_help: [
    {
      id: 20063,
      title: "仙玉",
      text: "1. 通过充值购买元宝，每10元宝可得1仙玉，每日有上限。<br/>2. 仙玉可用于祈福，所得存放于仙玉仓库，可随时取出。<br/>3. 每次祈福积累1点福缘，福缘达标可领取奖励。<br/>4. 珍宝阁每6小时更换一次宝物。",
    },
  ],
} satisfies Content;
