/*
 * Offers the festival's goods in exchange for badges. Each entry of goods becomes one exchange row
 * with a single item and a single price, and badge is the sole currency, so the table holds a bare
 * number as price.
 */
import { festivalItems, forEditions } from "../festivals";
import { activityRows } from "../plan/activities";
import type { Content } from "../table";

const { stones, wish, incense, badge, pills, refiner } = festivalItems;
/**
 * The same id opens the activity and marks the rows as its goods; if the two differed, the goods
 * would belong to another function.
 */
const EXCHANGE = 902228;
const [CHOSEN_GEM, CHEST, SCROLL, REFINING_STONE, STRENGTHENING_STONE] = [
  31850001, 31950001, 20230001, 10240001, 10120001,
];

/** What the badge brings: item, how many, price, and how often. */
const goods = [
  [stones[2], 5, 60, 1],
  [stones[0], 5, 10, 20],
  [stones[1], 5, 25, 20],
  [wish, 5, 20, 20],
  [incense, 5, 20, 20],
  [refiner, 2, 40, 10],
  [pills[0], 1, 15, 20],
  [pills[1], 1, 30, 10],
  [pills[2], 1, 60, 5],
  [CHEST, 2, 30, 10],
  [CHOSEN_GEM, 3, 20, 10],
  [SCROLL, 10, 8, 0],
  [REFINING_STONE, 10, 8, 0],
  [STRENGTHENING_STONE, 20, 5, 0],
] as const;

/**
 * The first entry becomes five of stones[2] for 60 badges with a limit of 1.
 */
export default {
  ...activityRows({ [EXCHANGE]: {} }),
  operation_exchange: forEditions(
    goods.map(([id, count, price, limit]) => ({
      func: EXCHANGE,
      type: 1,
      item: [[id, count]] as const,
      cost: [[badge, price]] as const,
      limit,
    })),
  ),
} satisfies Content;
