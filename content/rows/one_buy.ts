/*
 * Offers three packs in each of three groups. The packs are built once; one table shows them all,
 * the other holds only those that are paid for.
 */
import { payBrings } from "../plan/economy";
import { opens } from "../plan/opens";
import type { Content } from "../table";

const GROUPS = [231, 2310, 2311];
/** In each group a free pack, one for a yuan, and one for who has a paid level. */
const SVIP_FROM = 1;
/**
 * The second group gets ids 11 to 13 and recharges 2113 and 2114. A recharge id of 0 marks the
 * free pack and keeps it out of the recharge table.
 */
const packs = GROUPS.flatMap((funcId, group) => [
  { id: 10 * group + 1, funcId, rechargeId: 0, price: 0, worth: 3, svip: 0, name: "" },
  { id: 10 * group + 2, funcId, rechargeId: 2111 + 2 * group, price: 1, worth: 10, svip: 0, name: "秒杀礼包" },
  { id: 10 * group + 3, funcId, rechargeId: 2112 + 2 * group, price: 3, worth: 30, svip: SVIP_FROM, name: "贵宾礼包" },
]);

export default {
  ...opens({ 231: {}, 2310: {}, 2311: {} }),
  one_buy: packs.map(({ id, funcId, rechargeId, worth, svip }, i) => ({
    id,
    funcId,
    rechargeId,
    svip,
    originPrice: worth,
    rewards: payBrings(worth, i).slice(0, 3),
  })),
  recharge: packs
    .filter(({ rechargeId }) => rechargeId > 0)
    .map(({ rechargeId: index, name, price }) => ({
      index,
      name,
      productId: `one_${index}`,
      productName: name,
      price,
    })),
} satisfies Content;
