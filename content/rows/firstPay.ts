/*
 * Builds the four tiers of payment rewards, the one product sold for the first tier, and the chat
 * lines that go with them. Day one is written out here, while the later days are cut from what
 * payBrings gives for the same amount.
 */
import { lookItem } from "../lookItem";
import { payBrings } from "../plan/economy";
import { opens } from "../plan/opens";
import type { Content } from "../table";

const [INGOT, BOUND_INGOT] = [90140001, 90240001];
const [WORLD, FIRST_PRODUCT, PRICE] = [7, 110, 8];
const MINUTE = 60_000;

/** The look of each tier is the better part of its first day. */
const tiers = [
  { amount: PRICE, look: 32001, worth: 288, value: "价值288元" },
  { amount: 30, look: 31002, worth: 488, value: "价值488元" },
  { amount: 98, look: 33004, worth: 888, value: "价值888元" },
  { amount: 198, look: 34003, worth: 1688, value: "价值1688元" },
] as const;

const said = (broadcastId: number, chat: string) => ({
  broadcastId,
  chat,
  channel: [WORLD],
  byPlayers: 1,
  link: ["我也要", 51] as const,
});

export default {
  ...opens({ 51: {} }),
  first_pay: tiers.map(({ amount, look, worth, value }, i) => {
    // The first two entries of payBrings are dropped. Its second argument moves with the tier: the
    // first tier asks for 1 and 2, the last for 4 and 5.
    const day = (n: number) => payBrings(amount, i + n).slice(2);
    // Day one adds ten bound ingots for each unit of the amount, so 80 for the first tier.
    return {
      id: i + 1,
      amount,
      worth,
      value,
      showId: look,
      dayOne: [
        [lookItem(look), 1],
        [BOUND_INGOT, amount * 10],
      ],
      dayTwo: day(1),
      dayThree: day(2),
      checkMs: MINUTE,
      tipMs: 8000,
      tipEveryMs: 5 * MINUTE,
      tipLevel: 10,
      rechargeId: i === 0 ? FIRST_PRODUCT : 0,
    };
  }),
  recharge: [
    {
      index: FIRST_PRODUCT,
      name: "首充礼包",
      productId: "first_pay",
      productName: "首充礼包",
      price: PRICE,
      rewards: [[INGOT, 10 * PRICE]],
    },
  ],
  broadcast: [
    said(31, "首充神兵已到手，这柄长刀当真锋利！"),
    said(50, "累计充值好礼已领取，九色神鹿随我同行！"),
    said(51, "月白仙裳加身，诸位且看！"),
    said(42, "赤凰火翼已展，愿与诸位同上云霄！"),
  ],
} satisfies Content;
