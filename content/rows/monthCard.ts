/*
 * Sells a monthly and a seasonal pass, the latter also at a lower price, and sets what each brings
 * over its days. The recharge rows and the pass rows are linked by the recharge index.
 */
import { opens } from "../plan/opens";
import type { Content } from "../table";

const [INGOT, BOUND_INGOT] = [90140001, 90240001];
const [STONE, CHOSEN_GEM] = [10120001, 31850001];
/**
 * SEASON_CHEAP is no pass of its own; the seasonal row names it as its discount.
 */
const [MONTH, SEASON, SEASON_CHEAP] = [2101, 2102, 2103];

/**
 * Ingots follow the price: 30 brings 300, 98 brings 980, but the discounted 68 only 680.
 */
const pass = (index: number, name: string, price: number, gems: number) => ({
  index,
  name,
  productId: `pass_${index}`,
  productName: name,
  price,
  rewards: [
    [INGOT, price * 10],
    [CHOSEN_GEM, gems],
  ] as const,
});

export default {
  ...opens({
    40: { uiName: "btn_yueka.png" },
    902105: {},
    902150: { place: 8, keepFolded: 1, uiName: "btn_fuli.png" },
  }),
  privilege: [{ level: 101, nodes: [[1, 1, 100, 20]] }],
  recharge: [pass(MONTH, "月令", 30, 2), pass(SEASON, "季令", 98, 8), pass(SEASON_CHEAP, "季令特惠", 68, 8)],
  monthly_pass: [
    {
      ID: 1,
      rechargeId: MONTH,
      days: 30,
      award: [
        [BOUND_INGOT, 80],
        [STONE, 20],
      ],
    },
    {
      ID: 2,
      rechargeId: SEASON,
      discountId: SEASON_CHEAP,
      days: 90,
      award: [
        [BOUND_INGOT, 120],
        [CHOSEN_GEM, 1],
      ],
    },
  ],
  blend: [{ id: 86005, note: "月令剩余天数少于此数时可续费", numbers: [3] }],
} satisfies Content;
