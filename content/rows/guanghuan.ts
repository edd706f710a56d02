/*
 * Produces the rows of the dragon halo: the privilege with its two offers, sixty stars fed with
 * dragon crystals, a fourteen-day sign-in and a title. The small star formulas are shared, so the
 * crystals' eatenBy list and the rank table follow from the same numbers. The title hangs on a
 * chain of ids: an offer brings the item, the item's params name the title, and the title costs
 * that item.
 */
import { ATTACK, DEFENCE, LIFE, PIERCE } from "../growthLine";
import { CHOSEN_GEM, payBrings, REFINING_STONE, STRENGTHENING_STONE } from "../plan/economy";
import { materials } from "../plan/materials";
import { opens } from "../plan/opens";
import type { Content } from "../table";

const [INGOT, BOUND_INGOT, COPPER] = [90140001, 90240001, 90330001];
const HALO = 507;
const [OFFER, CHEAP_OFFER] = [2304, 2305];
const [PRICE, CHEAP] = [68, 30];
const [TITLE, TITLE_ITEM] = [70139, 14840139];
const DAY = 86_400_000;

const DRAGON_CRYSTAL = 18242301;
const STARS = 60;
const GIVES = 10;
const pressOf = (star: number): number => 1 + Math.floor(star / 15);
/**
 * Presses needed for the next star. At star 30 that is 10 presses of 3 crystals, 30 crystals in
 * all, and the 100 experience in the rank row is the same 10 presses at 10 each.
 */
const pressesOf = (star: number): number => 5 + Math.floor(star / 6);
/**
 * Counts from 0 and includes the last number, hence 61 rank rows for 60 stars, and the minus one
 * where the top star or a day count has to be left out.
 */
const upTo = (last: number): number[] => Array.from({ length: last + 1 }, (_, i) => i);
/** Each rank draws another circle around its owner. */
const FIRST_CIRCLE = 2201;

const SIGN_DAYS = 14;
/**
 * The index matters as much as the bounds: it is the hundreds of the sign-in id and multiplies the
 * award. The empty range 0 holds the seventh days, ids 7 and 14. Day 4 in range 2 is id 204 and
 * gives 2 * 2 crystals.
 */
const ranges = [[], [0, 19], [20, 39], [40, STARS]] as const;

/**
 * Kept in a constant because the result is used twice: the item_material key below replaces the
 * one that the spread brings, so it has to list these rows again beside the title's item.
 */
const crystals = materials([
  {
    id: DRAGON_CRYSTAL,
    name: "真龙晶",
    icon: "pearl",
    desc: "真龙吐息所凝，可助真龙光环升星。",
    eatenBy: { 434: upTo(STARS - 1).map((star) => pressOf(star) * pressesOf(star)) },
  },
]);

/**
 * Both offers take their extras from payBrings at the full PRICE, without its first two entries.
 * Only the ingots follow the offer's own price: 680 or 300.
 */
const offer = (index: number, price: number) => ({
  index,
  name: "真龙光环",
  productId: `halo_${price}`,
  productName: "真龙光环",
  price,
  rewards: [[INGOT, price * 10] as const, [TITLE_ITEM, 1] as const, ...payBrings(PRICE, 1).slice(2)],
});

/**
 * A new circle appears at stars 0, 10, 20, 30, 40 and 50, with showId 2201 to 2206. Other stars,
 * the sixtieth among them, have 0.
 */
export default {
  ...opens({ 431: { uiName: "btn_guanghuan.png" }, 434: { gift: [[DRAGON_CRYSTAL, 10]] } }),
  protagonist_privilege: [
    {
      Id: HALO,
      rechargeId: OFFER,
      discountId: CHEAP_OFFER,
      dailyAward: [
        [BOUND_INGOT, 100],
        [DRAGON_CRYSTAL, 5],
        [CHOSEN_GEM, 1],
      ],
      descList: [
        "开启<span style='color:#ffd592'>合并挑战</span>：一战用尽当日次数，奖励叠加",
        "通天塔、灵宝塔战力碾压时可<span style='color:#ffd592'>直接碾压</span>",
        "击败首领积攒真龙宝匣，每日最多30个",
        "每日签到领取好礼，光环星级越高奖励越多",
      ],
    },
  ],
  privilege: [{ level: HALO }],
  recharge: [offer(OFFER, PRICE), offer(CHEAP_OFFER, CHEAP)],
  guanghuan_rank: upTo(STARS).map((star) => ({
    star,
    expValue: pressesOf(star) * GIVES,
    items: [DRAGON_CRYSTAL, pressOf(star), GIVES],
    attrs: [
      [ATTACK, 40 * (star + 1)],
      [LIFE, 600 * (star + 1)],
      [DEFENCE, 22 * (star + 1)],
      [PIERCE, 18 * (star + 1)],
    ],
    showId: star % 10 === 0 && star < STARS ? FIRST_CIRCLE + star / 10 : 0,
  })),
  protagonist_sign_in: ranges.flatMap((levelRange, range) =>
    upTo(SIGN_DAYS - 1)
      // The seventh days are alike for everybody.
      .filter((day) => (day % 7 === 6) === (range === 0))
      .map((day) => ({
        id: range * 100 + day + 1,
        levelRange,
        day: day + 1,
        award: [
          range === 0
            ? ([BOUND_INGOT, 200] as const)
            : ([
                [DRAGON_CRYSTAL, COPPER, REFINING_STONE][day % 3] ?? COPPER,
                [2, 50_000, 2][day % 3] as number,
              ] as const),
        ].map(([id, count]) => [id, count * Math.max(1, range)] as const),
      })),
  ),
  designation: [
    {
      id: TITLE,
      name: "真龙天子",
      picture: `${TITLE}`,
      type: 1,
      condText: "开启真龙光环获得",
      attrs: [[ATTACK, 300] as const, [LIFE, 4000] as const],
      levelAttrs: [ATTACK, 300, LIFE, 4000],
      score: 100,
      chat: 1,
      cost: [TITLE_ITEM, 1],
      topLevel: 1,
    },
  ],
  ...crystals,
  item_material: [
    ...crystals.item_material,
    {
      id: TITLE_ITEM,
      name: "真龙天子",
      icon: `${TITLE}`,
      quality: 6,
      stack: 1,
      desc: "凭此令可得称号「真龙天子」。",
      funcId: 11,
      params: [TITLE],
    },
  ],
  blend: [
    { id: 99000, note: "真龙宝匣的说明", texts: ["击败首领积攒宝匣<br/>每日最多30个"] },
    { id: 99001, note: "真龙宝匣每日上限", numbers: [30] },
    { id: 99003, note: "每个宝匣开出的道具", numbers: [STRENGTHENING_STONE] },
    { id: 99004, note: "真龙光环展示的名字", texts: ["真龙光环"] },
    { id: 99006, note: "光环剩余时间少于此数时可续费（毫秒）", numbers: [3 * DAY] },
  ],
} satisfies Content;
