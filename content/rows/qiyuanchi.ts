import type { Content } from "../table";

type Item = readonly [itemId: number, count: number];

const [KEY, TICKET, PHEROMONE, GEM, STAR_SAND, COPPER_BAG, STONE, SCROLL, REFINING, JADE, PEARL, SOUL] = [
  18262503, 18242511, 18242512, 31850001, 17330001, 20130001, 10120001, 20230001, 10240001, 94142501, 17850001,
  16440092,
];
const tool = (step: number, part: number): number => 50_652_002 + step * 100_000 + part * 10;

/** The prizes of each grade with the chance of all of them together, in tenths of a percent. */
const grades: readonly (readonly [odds: number, ...prizes: Item[]])[] = [
  [5, [tool(3, 9), 1], [tool(3, 10), 1]], // biome-ignore format: one grade a line
  [45, [tool(2, 9), 1], [tool(2, 10), 1], [GEM, 20]], // biome-ignore format: one grade a line
  [150, [KEY, 10], [TICKET, 20], [PHEROMONE, 20], [PEARL, 20]], // biome-ignore format: one grade a line
  [300, [GEM, 3], [JADE, 50], [SOUL, 3], [STAR_SAND, 50], [REFINING, 20]], // biome-ignore format: one grade a line
  [500, [COPPER_BAG, 20], [STONE, 200], [SCROLL, 20]], // biome-ignore format: one grade a line
];
const tiers = [
  ["云锦华裳", 30, 39030, "yunjin", [GEM, 5]],
  ["苗疆银饰", 98, 39040, "miaoyin", [TICKET, 30]],
  ["赤翎战甲", 328, 39050, "chiling", [tool(2, 9), 1]],
  ["鎏金华服", 648, 39060, "liujin", [tool(3, 10), 1]],
] as const;
const FIRST_PRIZE = 5;

export default {
  prayer_pool: [
    ...tiers.map(([name, price, showRes, ad, award], i) => ({
      id: i + 1,
      showType: 1,
      name,
      price,
      showRes,
      award: [award],
      adRes1: `img_ad_${ad}`,
      adRes2: "img_ad_zhenxi",
    })),
    ...grades
      .flatMap(([odds, ...prizes], grade) => prizes.map((award) => ({ sort: grade + 1, odds, award: [award] })))
      .map((row, i) => ({ ...row, id: FIRST_PRIZE + i })),
  ],
  recharge: [{ index: 2520, name: "祈愿", productId: "wish", productName: "祈愿", price: 6 }],
} satisfies Content;
