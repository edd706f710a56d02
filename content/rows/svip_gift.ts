/*
 * Turns one table of packs into two sets of rows that belong together: what the svip_gift page
 * shows and what recharge sells. Both use the same rewardsOf with the same pack and place, so the
 * rewards on show match those of the purchase. A bundle has no svip_gift row of its own; its packs
 * point to its recharge row through packRecharge. The rings go the other way: they refer to
 * recharge rows that the gauntlet already has, so none are added for them here.
 */
import { LOOKS, RINGS } from "../../src/modules/svip_gift/types";
import { lookItem, lookModel, lookName, lookPower } from "../lookItem";
import { activityRows } from "../plan/activities";
import { payBrings } from "../plan/economy";
import { opens } from "../plan/opens";
import type { Content } from "../table";
import gauntlet from "./gauntlet";
import spirits from "./spirits";

/**
 * The fields are read by position further down. The index becomes the recharge id and part of the
 * product id, so it must be unique among packs and bundles alike.
 */
type Pack = readonly [index: number, price: number, look: number, svip: number, limit: number];
interface Kind {
  readonly type: number;
  readonly funcId: number;
  /** All of them at once. */
  readonly bundle: readonly [index: number, price: number];
  /**
   * Order matters: a pack's place becomes its sort value and is also handed to payBrings along
   * with the price.
   */
  readonly packs: readonly Pack[];
}

const kinds: readonly Kind[] = [
  {
    type: 2,
    funcId: 902130,
    bundle: [2151, 168],
    packs: [
      [2121, 30, 31002, 1, 3],
      [2122, 68, 31003, 2, 1],
      [2123, 128, 31004, 4, 1],
    ],
  },
  {
    type: 10,
    funcId: 902131,
    bundle: [2152, 198],
    packs: [
      [2124, 30, 33003, 2, 3],
      [2125, 68, 33004, 3, 1],
      [2126, 168, 33005, 12, 1],
    ],
  },
  {
    type: 86299,
    funcId: 86299,
    bundle: [2153, 98],
    packs: [
      [2127, 18, 302, 1, 1],
      [2128, 98, 33006, 5, 1],
    ],
  },
  {
    type: 86302,
    funcId: 86302,
    bundle: [2154, 128],
    packs: [
      [2129, 48, 36003, 2, 1],
      [2130, 98, 36005, 5, 1],
    ],
  },
  {
    type: 86293,
    funcId: 86293,
    bundle: [2155, 128],
    packs: [
      [2131, 48, 34002, 2, 1],
      [2132, 98, 34004, 5, 1],
    ],
  },
  {
    type: 8,
    funcId: 902135,
    bundle: [2156, 128],
    packs: [
      [2133, 48, 35003, 2, 2],
      [2134, 98, 35005, 5, 1],
    ],
  },
  {
    type: 86297,
    funcId: 86297,
    bundle: [2157, 128],
    packs: [
      [2135, 48, 6001, 2, 1],
      [2136, 98, 6002, 4, 1],
    ],
  },
  {
    type: 86298,
    funcId: 86298,
    bundle: [2158, 128],
    packs: [
      [2137, 48, 32003, 3, 2],
      [2138, 98, 32004, 6, 1],
    ],
  },
  {
    type: LOOKS,
    funcId: 902138,
    bundle: [2159, 148],
    packs: [
      [2139, 68, 31001, 1, 3],
      [2140, 68, 32002, 1, 3],
      [2141, 68, 34003, 1, 3],
    ],
  },
];

/**
 * The look comes first, followed by what payBrings gives for the price and place. The bundle runs
 * this over its packs with flatMap, which passes the same places, so it holds the packs' rewards
 * one after another, with repeated items left as separate entries.
 */
const rewardsOf = ([, price, look]: Pack, i: number) => [[lookItem(look), 1] as const, ...payBrings(price, i)];
const offer = (index: number, name: string, price: number) => ({
  index,
  name,
  productId: `svip_${index}`,
  productName: name,
  price,
});
/** Spirits unlock a skill with a star; other looks have none of their own. */
function skillsOf(look: number): number[] {
  // A look without a psychic_skin row, or with an empty skill list, falls back to zeros and ends
  // up with no skills.
  const [skill = 0, star = 0] = spirits.psychic_skin.find(({ showId }) => showId === look)?.skillIDList ?? [];
  // The position in the list tells the star: skill 7 at star 3 becomes [0, 0, 7], and at star 0 or
  // 1 just [7]. Math.max is needed because a negative array length throws.
  return skill > 0 ? [...new Array<number>(Math.max(0, star - 1)).fill(0), skill] : [];
}

/** The gauntlet sells them itself, one after the other. */
const rings = gauntlet.recharge.slice(1).map(({ index, name, rewards }, i) => ({
  type: RINGS,
  funcId: 902139,
  rechargeId: index,
  name,
  sort: i,
  svipLimit: 0,
  limitBuy: 1,
  show: gauntlet.gauntlet_dragon[i % gauntlet.gauntlet_dragon.length]?.show ?? 0,
  rewardShow: rewards,
  describe: "六枚戒指依次激活，壮大鬼玺神戒",
}));

const openings = opens({ 902130: {}, 902131: {}, 902135: {}, 902138: {}, 902139: {} });
const activities = activityRows({ 86299: {}, 86302: {}, 86293: {}, 86297: {}, 86298: {} });

/**
 * The joined action_open has to follow the spread of openings, since the later key wins; the other
 * way round the activities would be lost.
 */
export default {
  ...openings,
  action_open: [...openings.action_open, ...activities.action_open],
  svip_gift: [
    ...rings,
    ...kinds.flatMap(({ type, funcId, bundle: [packRecharge], packs }) =>
      packs.map((pack, i) => {
        const [rechargeId, , show, svipLimit, limitBuy] = pack;
        // The last four fields, apart from the order of writing, describe the whole kind and
        // repeat on each of its packs. For type 2 that is packLimit 3, packSvipLimit 4 and
        // originPrice 30 + 68 + 128 = 226, against 168 for the bundle.
        return {
          type,
          funcId,
          rechargeId,
          name: lookName(show),
          show: lookModel(show),
          sort: i,
          svipLimit,
          limitBuy,
          rewardShow: rewardsOf(pack, i),
          describe: "购买即得外观与养成材料",
          skillId: skillsOf(show),
          fighting: lookPower(show),
          avatarItem: lookItem(show),
          packRecharge,
          packLimit: packs.length,
          packSvipLimit: Math.max(...packs.map(([, , , svip]) => svip)),
          originPrice: packs.reduce((sum, [, price]) => sum + price, 0),
        };
      }),
    ),
  ],
  recharge: kinds.flatMap(({ bundle: [index, price], packs }) => [
    ...packs.map((pack, i) => ({
      ...offer(pack[0], `${lookName(pack[2])}礼包`, pack[1]),
      rewards: rewardsOf(pack, i),
    })),
    { ...offer(index, "打包礼包", price), rewards: packs.flatMap(rewardsOf) },
  ]),
} satisfies Content;
