/*
 * Runs two sales with separate records. Bundles belong to a series that changes by the week; the
 * number bought this week decides the level, and with it the price and contents of the next
 * bundle. Gifts for stars can each be bought once per role, provided the matching system has
 * enough stars. Both purchases make every check first, take the ingots last, then record the
 * purchase, hand over the goods and send the new state before the reply with the code.
 */
import { DataCfg } from "../../src/modules/config/DataCfg";
import { DiscountGiftCfg } from "../../src/modules/config/DiscountGiftCfg";
import { PrivilegeCfg } from "../../src/modules/config/PrivilegeCfg";
import * as messages from "../../src/modules/discountGift/messages";
import { INGOT } from "../../src/modules/player/currencies";
import { systems } from "../../src/modules/ride/systems";
import { clock } from "../game/clock";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { days, weekPart, weeks } from "../game/periods";
import { NO_INGOTS, NO_ROOM, REFUSED, SOLD_OUT } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { World } from "../game/World";
import { rankStar } from "./appearances";
import { give, hasRoom, spend } from "./bag";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { onPayment } from "./recharge";
import { vipLevel } from "./vip";

const [SALE, ADVANCEMENT] = [902302, 902303];
const BUNDLES = 72;
const CLOSES_AT = 23;
const WEEK_MS = 7 * 86_400_000;
const [NOT_OPEN, OPEN] = [0, 1];

// ---- bundles: a series for each week

const ofWeek = weekPart("discountGift", () => ({ bought: 0 }));

function series(): number {
  const types = [...new Set(DataCfg.rows("discount_gift").map(({ type }) => type))];
  // The number of whole weeks since the epoch, modulo the number of types: with three types, week
  // 10 gives index 1 and week 11 index 2. An empty table makes the index NaN, and the series falls
  // back to 0.
  return types[Math.floor(weeks().begin / WEEK_MS) % types.length] ?? 0;
}

/** The level that the next purchase falls in; after the last one it stays. */
function levelOf(player: Player) {
  const levels = DiscountGiftCfg.instance.levelsOf(series());
  // The comparison is strict: where a level has lastCount 3, the third purchase still belongs to
  // it, and with 3 bought the next level is found.
  return levels.find(({ lastCount }) => lastCount > ofWeek(player).bought) ?? levels.at(-1);
}

/**
 * The lower of two limits holds: the most that the series offers and what the VIP level grants.
 * Without a privilege entry the limit is 0, and buyBundle answers SOLD_OUT.
 */
const mostOf = (player: Player): number =>
  Math.min(
    DiscountGiftCfg.instance.getTypeMaxBuyNum(series()),
    PrivilegeCfg.instance.getVipInfoByLevel(vipLevel(player), BUNDLES)?.[1] ?? 0,
  );

/** Each day ends an hour before midnight. */
const isDayOver = (): boolean => new Date(clock.now()).getHours() >= CLOSES_AT;

function saleOf(player: Player): messages.DiscountInfo {
  const state = isFunctionOpen(player, SALE) ? OPEN : NOT_OPEN;
  // Milliseconds left in the week, as of the moment of sending.
  const rest = weeks().end - clock.now();
  const { bought } = ofWeek(player);
  return [state, series(), levelOf(player)?.id ?? 0, rest, bought, mostOf(player), isDayOver() ? 1 : 0];
}
const tellSale = (player: Player): void => player.send(messages.discountChanged, saleOf(player));
answer(messages.askDiscount, (player) => player.send(messages.discount, saleOf(player)));
keepsTold(tellSale);
// A higher SVIP level may buy more.
onPayment.push(tellSale);
// The closing flag flips by the clock alone, with no action of the player, so everyone online has
// to be told.
days(CLOSES_AT).onEnd(() => {
  for (const player of World.instance.online) tellSale(player);
});

function buyBundle(player: Player): number {
  const level = levelOf(player);
  if (!level || !isFunctionOpen(player, SALE) || isDayOver()) return REFUSED;
  if (ofWeek(player).bought >= mostOf(player)) return SOLD_OUT;
  if (!hasRoom(player, level.gifts)) return NO_ROOM;
  const [, price = 0] = DiscountGiftCfg.instance.getOriAndRealPrice(level.type, level.id);
  // Spending comes last among the checks, so no refusal can follow once ingots are gone.
  if (!spend(player, [[INGOT, price]])) return NO_INGOTS;
  // The level was read before this count rises. The gifts below are thus those of the level that
  // was paid for, even if this purchase opens the next one.
  ofWeek(player).bought++;
  give(player, level.gifts, TOLD);
  tellSale(player);
  return 0;
}
answer(messages.buyDiscount, (player) => player.send(messages.discountBought, [buyBundle(player)]));

// ---- gifts for stars

const advanced = rolePart("discountGiftKf", () => ({ bought: [] as number[] }));
const giftRows = () => DataCfg.rows("discount_gift_kf");

function seriesOf(player: Player): messages.SeriesInfo {
  // A closed function sends an empty list in place of the series, so the message keeps its shape.
  if (!isFunctionOpen(player, ADVANCEMENT)) return [[]];
  const { bought } = advanced(player);
  const types = [...new Set(giftRows().map(({ type }) => type))];
  return [
    types.map((type) => [
      type,
      giftRows()
        .filter((row) => row.type === type)
        .map(({ id }) => [id, bought.includes(id) ? 1 : 0]),
    ]),
  ];
}
answer(messages.askAdvancement, (player) => player.send(messages.advancement, seriesOf(player)));

function buyGift(player: Player, id: number): number {
  const gift = giftRows().find((row) => row.id === id);
  // The type of a gift is the function id of a system's advancement; a type that fits no system is
  // refused below.
  const system = Object.values(systems).find(({ rideAdFuncID }) => rideAdFuncID === gift?.type);
  if (!gift || !system || !isFunctionOpen(player, ADVANCEMENT)) return REFUSED;
  if (rankStar(player, system) < gift.star) return REFUSED;
  if (advanced(player).bought.includes(id)) return SOLD_OUT;
  if (!hasRoom(player, gift.gifts)) return NO_ROOM;
  // A gift that costs nothing skips the spending altogether.
  if (gift.cost > 0 && !spend(player, [[INGOT, gift.cost]])) return NO_INGOTS;
  advanced(player).bought.push(id);
  give(player, gift.gifts, TOLD);
  player.send(messages.advancementChanged, seriesOf(player));
  return 0;
}
answer(messages.buyAdvancement, (player, [id]) => player.send(messages.advancementBought, [buyGift(player, id)]));

/** He has come to the third level of the discount, and taken the first gifts. */
veteran((player) => {
  const [, , third] = DiscountGiftCfg.instance.levelsOf(series());
  // Four purchases short of the third level's end: with lastCount 30 he has bought 26.
  ofWeek(player).bought = (third?.lastCount ?? 1) - 4;
  advanced(player).bought = [100, 101];
});
