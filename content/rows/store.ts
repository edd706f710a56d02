import { wayIcons } from "../pictures/ways";
import type { Content } from "../table";

const BOUND_INGOT = 90240001;
const COPPER = 90330001;
const NORMAL = 0;
const DAILY = 1;

type Ware = readonly [itemId: number, count: number, currency: number, price: number, limit?: readonly number[]];

/** A ware has the id of the item that it sells. */
const wares: readonly Ware[] = [
  [10120001, 1, COPPER, 500],
  [10240001, 1, BOUND_INGOT, 10],
  [10250001, 1, BOUND_INGOT, 25, [DAILY, 50]],
  [10260001, 1, BOUND_INGOT, 60, [DAILY, 20]],
  [13240001, 1, BOUND_INGOT, 80, [DAILY, 5]],
  [40110001, 1, BOUND_INGOT, 30],
  [40210001, 1, BOUND_INGOT, 30],
  [40310001, 1, BOUND_INGOT, 30],
  [40410001, 1, BOUND_INGOT, 30],
];

export default {
  mall: wares.map(([itemId, count, currency, price, limit = [0, 0]]) => ({
    id: itemId,
    itemId,
    count,
    type: NORMAL,
    child: 1,
    price: [currency, price],
    limit,
  })),
  get_way: [
    { id: 1, icon: wayIcons.gates, text: "闯关", target: [46] },
    { id: 2, icon: wayIcons.role, text: "更换装备", target: [101] },
    { id: 3, icon: wayIcons.bag, text: "整理背包", target: [105] },
    { id: 500, icon: wayIcons.events, text: "游戏活动" },
  ],
} satisfies Content;
