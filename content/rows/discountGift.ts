/*
 * Builds two kinds of offers: series whose discount deepens with purchases, and gifts unlocked
 * along a list of stars. A series repeats its gifts and price on each of five levels, and only the
 * discount and the last purchase differ. The ids start again at 1 in each series, so a row is
 * known by type and id together.
 */
import { lookItem } from "../lookItem";
import { BURIED_CHEST, CHOSEN_GEM, REFINING_STONE, SCROLL_OF_WISDOM, STRENGTHENING_STONE } from "../plan/economy";
import { opens } from "../plan/opens";
import type { Content } from "../table";

type Items = readonly (readonly [itemId: number, count: number])[];

const COPPER = 90330001;

/** Each level of a series: its discount, and the last purchase that has it. */
const levels = [
  [9, 3],
  [8, 8],
  [7, 15],
  [6, 25],
  [5, 40],
] as const;
const series: readonly (readonly [name: string, price: number, gifts: Items])[] = [
  [
    "炼宝锦囊",
    100,
    [
      [REFINING_STONE, 10],
      [STRENGTHENING_STONE, 20],
      [SCROLL_OF_WISDOM, 10],
      [COPPER, 50_000],
    ],
  ],
  [
    "摸金锦囊",
    200,
    [
      [CHOSEN_GEM, 2],
      [BURIED_CHEST, 3],
      [REFINING_STONE, 10],
    ],
  ],
];

/** Function of the offer, and the best of its gifts. */
const systems = [
  [12, lookItem(31003)],
  [177, lookItem(35005)],
] as const;
/**
 * Eight stars for each system give ids 100 to 107 and 200 to 207. The best gift is shown on the
 * first row but given on the last.
 */
const stars = [4, 9, 14, 19, 29, 39, 49, 59];

export default {
  ...opens({ 902302: {}, 902303: {} }),
  discount_gift: series.flatMap(([name, price, gifts], type) =>
    levels.map(([discount, lastCount], i) => ({ type: type + 1, id: i + 1, name, gifts, discount, lastCount, price })),
  ),
  discount_gift_kf: systems.flatMap(([type, best], place) =>
    stars.map((star, i) => {
      // Places 0, 3 and 6 are free. Place 3 gives 8 REFINING_STONE for nothing; place 4 costs 300
      // and gives 30.
      const isFree = i % 3 === 0;
      return {
        id: 100 * (place + 1) + i,
        type,
        star,
        order: i,
        cost: isFree ? 0 : 60 * (i + 1),
        gifts: [
          [REFINING_STONE, (isFree ? 2 : 6) * (i + 1)] as const,
          [STRENGTHENING_STONE, (isFree ? 4 : 12) * (i + 1)] as const,
          ...(i === stars.length - 1 ? [[best, 1] as const] : []),
        ],
        biggiftshow: i === 0 ? [[best, 1] as const] : [],
      };
    }),
  ),
} satisfies Content;
