/*
 * Describes products for sale by index, so productId is a plain column and not the key; firstBonus
 * stands apart from rewards, and both pictures come from the same folder.
 */
import { names, num, pairs, table, text } from "../table";

/** What can be bought for money. */
const t = table(
  "recharge",
  { key: ["index"] },
  {
    index: num(0),
    name: text(1),
    productId: text(2),
    productName: text(3),
    price: num(5),
    tag: text(7),
    icon: names(text(8), ["assets/icon/ui/recharge/$", 120, 100]),
    background: names(text(9), ["assets/icon/ui/recharge/$", 308, 183]),
    rewards: pairs(10),
    firstBonus: pairs(11),
    broadcast: num(18),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    recharge: typeof t;
  }
}
