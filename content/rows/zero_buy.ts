/*
 * Three packs whose position gives the id from 0 and the numeral; `payBrings` gets 15, 34 and 64.
 */
import { payBrings } from "../plan/economy";
import { opens } from "../plan/opens";
import type { Content } from "../table";

export default {
  ...opens({ 902117: {} }),
  zero_buy: [300, 680, 1280].map((price, id) => ({
    id,
    price,
    name: `0元礼包·${"壹贰叁"[id]}`,
    rewards: payBrings(price / 20, id + 1),
  })),
} satisfies Content;
