/*
 * Makes two talent packs for each kind and the recharge row behind the paid one. They meet in
 * firstProduct + i, which is the type of the paid pack and the index of the recharge row, so both
 * lists must walk kinds in the same order.
 */
import { CHOSEN_GEM, payBrings, REFINING_STONE, SCROLL_OF_WISDOM } from "../plan/economy";
import { opens } from "../plan/opens";
import type { Content } from "../table";

const INGOT = 90140001;
const [PRICE, FORMERLY] = [6, 98];
const firstProduct = 2330;
/**
 * The order fixes the ids: pet, in second place, gets kind 2, packs 20 and 21, and product 2331.
 */
const kinds = ["partner", "pet", "spirit"] as const;

/** First one for money, then one for ingots. */
export default {
  ...opens({ 78000: {} }),
  talent_gift_pack: kinds.flatMap((name, i) => {
    const shared = { kind: i + 1, charatorRes: `${name}_tianfu`, wordRes: `word_${name}`, icon: `ad_${name}` };
    return [
      { ...shared, id: 10 * (i + 1), type: firstProduct + i, price: FORMERLY },
      {
        ...shared,
        id: 10 * (i + 1) + 1,
        costItem: [[INGOT, 200] as const],
        reward: [[SCROLL_OF_WISDOM, 60] as const, [REFINING_STONE, 20] as const, [CHOSEN_GEM, 3] as const],
      },
    ];
  }),
  recharge: kinds.map((name, i) => ({
    index: firstProduct + i,
    name: "天赋礼包",
    productId: `talent_${name}`,
    productName: "天赋礼包",
    price: PRICE,
    rewards: [[INGOT, 10 * PRICE] as const, ...payBrings(30, i + 1).slice(1)],
  })),
} satisfies Content;
