import { lookItem, lookModel } from "../lookItem";
import { activityRows } from "../plan/activities";
import { payBrings } from "../plan/economy";
import { opens } from "../plan/opens";
import type { Content } from "../table";

type Pack = readonly [index: number, name: string, price: number, look: number, svip: number, limit: number];
interface Kind {
  readonly type: number;
  readonly funcId: number;
  /** All of them at once. */
  readonly bundle: readonly [index: number, price: number];
  readonly packs: readonly Pack[];
}

const kinds: readonly Kind[] = [
  {
    ...{ type: 2, funcId: 902130, bundle: [2151, 168] },
    packs: [
      [2121, "神鹿礼包", 30, 31002, 1, 3],
      [2122, "白虎礼包", 68, 31003, 2, 1],
      [2123, "麒麟礼包", 128, 31004, 4, 1],
    ],
  },
  {
    ...{ type: 10, funcId: 902131, bundle: [2152, 198] },
    packs: [
      [2124, "将军礼包", 30, 33003, 2, 3],
      [2125, "仙裳礼包", 68, 33004, 3, 1],
      [2126, "龙袍礼包", 168, 33005, 12, 1],
    ],
  },
  {
    ...{ type: 86299, funcId: 86299, bundle: [2153, 98] },
    packs: [
      [2127, "木牛礼包", 18, 302, 1, 1],
      [2128, "霓裳礼包", 98, 33006, 5, 1],
    ],
  },
];

const rewardsOf = ([, , price, look]: Pack, i: number) => [[lookItem(look), 1] as const, ...payBrings(price, i)];
const offer = (index: number, name: string, price: number) => ({
  ...{ index, name, productId: `svip_${index}`, productName: name, price },
});
const openings = opens({ 902130: {}, 902131: {} });

export default {
  ...openings,
  action_open: [...openings.action_open, ...activityRows({ 86299: {} }).action_open],
  svip_gift: kinds.flatMap(({ type, funcId, bundle: [packRecharge], packs }) =>
    packs.map((pack, i) => {
      const [rechargeId, name, , show, svipLimit, limitBuy] = pack;
      return {
        ...{ type, funcId, rechargeId, name, show: lookModel(show), sort: i, svipLimit, limitBuy },
        rewardShow: rewardsOf(pack, i),
        describe: "购买即得外观与养成材料",
        ...{ packRecharge, packLimit: packs.length, packSvipLimit: Math.max(...packs.map(([, , , , svip]) => svip)) },
        originPrice: packs.reduce((sum, [, , price]) => sum + price, 0),
      };
    }),
  ),
  recharge: kinds.flatMap(({ bundle: [index, price], packs }) => [
    ...packs.map((pack, i) => ({ ...offer(pack[0], pack[1], pack[2]), rewards: rewardsOf(pack, i) })),
    { ...offer(index, "打包礼包", price), rewards: packs.flatMap(rewardsOf) },
  ]),
} satisfies Content;
