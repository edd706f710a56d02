/*
 * Sells six packs and lays out the pages that lead to them, to the cards and to the passes. The
 * packs and the path are joined by the recharge index alone, so a new pack needs an entry in both.
 */
import { payBrings } from "../plan/economy";
import { opens } from "../plan/opens";
import type { Content } from "../table";

const INGOT = 90140001;
const [CARD, SUPREME, MONTH_PASS, SEASON_PASS] = [1, 2, 2101, 2102];
const [CARD_FUNCTION, PACKS, PASSES] = [40, 902101, 902105];

/** Each can be bought once; the later ones come when those before are bought. */
const packs = [
  [2171, "新秀礼包", 6],
  [2172, "摸金礼包", 18],
  [2173, "校尉礼包", 30],
  [2174, "折扣礼包·壹", 12],
  [2175, "折扣礼包·贰", 28],
  [2176, "折扣礼包·叁", 68],
] as const;

/**
 * The place of an offer is the last digit of its id: page 3, group 1 gives 310, 311 and 312. A
 * group can hold ten offers before ids run into the next.
 */
const path = (page: number, group: number, tag: number, ...offers: (readonly [rechargeId: number, jump: number])[]) =>
  offers.map(([rechargeId, jump], i) => ({
    id: page * 100 + group * 10 + i,
    page,
    group,
    sort: i,
    jump,
    rechargeId,
    tag,
  }));

/**
 * The first entry of payBrings is cut off and ten ingots for each unit of price stand in its
 * place.
 */
export default {
  ...opens({ 902101: {} }),
  recharge: packs.map(([index, name, price], i) => ({
    index,
    name,
    productId: `pack_${index}`,
    productName: name,
    price,
    rewards: [[INGOT, price * 10] as const, ...payBrings(price, i).slice(1)],
  })),
  recharge_path: [
    ...path(1, 1, 0, [CARD, CARD_FUNCTION], [SUPREME, PACKS]),
    ...path(2, 0, 1, [2171, PACKS], [2172, PACKS], [2173, PACKS]),
    ...path(3, 1, 1, [2174, PACKS], [2175, PACKS], [2176, PACKS]),
    ...path(4, 1, 0, [MONTH_PASS, PASSES], [SEASON_PASS, PASSES]),
  ],
} satisfies Content;
