/*
 * Lists what can be bought with money: two cards with rows of their own and six plain amounts of
 * ingots built by one helper. An amount brings ten ingots for each unit of price and as many bound
 * ingots as its first bonus, so 6 gives 60 and 60.
 */
import type { Content } from "../table";

const INGOT = 90140001;
const BOUND_INGOT = 90240001;

const [PLAIN, PRECIOUS] = ["di_yuanbao", "di_tequan"];

/** Low numbers are products that bring more than their price in ingots. */
const offer = (index: number, price: number, icon: string, tag = "") => ({
  index,
  name: `${price * 10}元宝`,
  productId: `ingot_${price}`,
  productName: `${price * 10}元宝`,
  price,
  tag,
  icon: `yuanbao_${icon}`,
  background: PLAIN,
  rewards: [[INGOT, price * 10] as const],
  firstBonus: [[BOUND_INGOT, price * 10] as const],
});

/**
 * The month card brings 300 ingots for 28, where the plain offer at that price brings 280.
 */
export default {
  recharge: [
    {
      index: 1,
      name: "月卡",
      productId: "month_card",
      productName: "月卡",
      price: 28,
      icon: "yueka",
      background: PRECIOUS,
      rewards: [[INGOT, 300]],
    },
    {
      index: 2,
      name: "至尊特权卡",
      productId: "supreme_card",
      productName: "至尊特权卡",
      price: 98,
      icon: "tequan",
      background: PRECIOUS,
      rewards: [[INGOT, 980]],
    },
    offer(201, 6, "few"),
    offer(202, 28, "some", "热卖"),
    offer(203, 68, "many"),
    offer(204, 198, "box", "钜惠"),
    offer(205, 328, "chest"),
    offer(206, 648, "hoard"),
  ],
} satisfies Content;
