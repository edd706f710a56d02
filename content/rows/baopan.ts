import { activityRows } from "../plan/activities";
import { materials } from "../plan/materials";
import type { Content } from "../table";

const PEARL = 18242515;
const [GEM, STAR_SAND, COPPER_BAG, STONE, SCROLL, REFINING, TICKET, KEY, BEAST_PEARL] = [
  31850001, 17330001, 20130001, 10120001, 20230001, 10240001, 18242511, 18262503, 17850001,
];
const tool = (step: number, part: number): number => 50_652_002 + step * 100_000 + part * 10;

/** By pool: the middle ones are the easiest to fall into. */
const pools: readonly (readonly (readonly [itemId: number, count: number, weight: number])[])[] = [
  [[KEY, 2, 20], [BEAST_PEARL, 3, 40]], // biome-ignore format: one pool a line
  [[TICKET, 2, 80], [GEM, 1, 80]], // biome-ignore format: one pool a line
  [[COPPER_BAG, 3, 160], [STONE, 30, 160]], // biome-ignore format: one pool a line
  [[SCROLL, 3, 160], [STAR_SAND, 10, 120]], // biome-ignore format: one pool a line
  [[REFINING, 2, 80], [TICKET, 2, 60]], // biome-ignore format: one pool a line
  [[KEY, 1, 30]], // biome-ignore format: one pool a line
];
const pool = pools.flatMap((prizes, i) => prizes.map((prize) => [...prize, i + 1]));

export default {
  ...activityRows({ 902521: {}, 902522: {} }),
  ...materials([
    {
      id: PEARL,
      name: "灵珠",
      icon: "pearl",
      desc: "投入宝盘，落处皆有宝物。",
      leadsTo: 902517,
      ware: { price: [90240001, 50] },
    },
  ]),
  baopan: [
    {
      type: 1,
      pool,
      luckyPool: 60,
      cost: [[PEARL, 1]],
      bigaward: [
        [tool(2, 9), 1, 5, 1],
        [tool(2, 10), 1, 5, 6],
      ],
    },
    {
      type: 2,
      pool,
      luckyPool: 0,
      cost: [[PEARL, 1]],
      bigaward: [
        [GEM, 10, 20, 2],
        [BEAST_PEARL, 20, 20, 5],
      ],
      tasks: [
        [10, COPPER_BAG, 10],
        [20, GEM, 3],
        [40, TICKET, 20],
        [80, GEM, 20],
        [150, tool(2, 9), 1],
      ],
    },
  ],
  rule_help: [
    {
      id: 902521,
      title: "宝盘",
      text: "1. 每次探宝消耗一颗灵珠，灵珠落入哪一格，便得其中一件宝物。<br/>2. 乾坤宝盘：幸运值满时必得大奖。<br/>3. 天元宝盘：每格所余有限，取尽后重新装满；灵力值达标可领取奖励。<br/>4. 长按探宝1次可连续探宝。",
    },
  ],
} satisfies Content;
