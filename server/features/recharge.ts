import { randomUUID } from "node:crypto";
import { RechargeCfg } from "../../src/modules/config/RechargeCfg";
import { askOrder, askRecharged, type Recharged, recharged, signedOrder } from "../../src/modules/recharge/messages";
import { clock } from "../game/clock";
import { keepsTold } from "../game/keepsTold";
import { type Player, type RoleData, rolePart } from "../game/Player";
import { eachPerson } from "../game/people";
import { days } from "../game/periods";
import { REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { BACHELOR, veteran } from "../game/veteran";
import { World } from "../game/World";
import { featureRoutes, readBody, sendJson } from "../http";
import { give } from "./bag";
import { deed } from "./deeds";

interface Order {
  readonly player: Player;
  readonly index: number;
  readonly orderCode: string;
  readonly signature: string;
}

/** One payment: when, for which product, and what it cost. */
export type Payment = readonly [time: number, index: number, yuan: number];

interface Sale {
  /** Why a role can't have the product now, as the code that says so; 0 when it can. */
  refusal?(player: Player, index: number): number;
  /** Purchases before that moment no longer count, for what is sold anew from time to time. */
  soldSince?(index: number): number;
  /** What the product brings beside its rewards. The player may be away. */
  bought?(player: Player, index: number): void;
}

/** The client announces these gains as things bought. */
const BOUGHT = 6;

/** Everything that a role has ever paid. Tiers, days and sums follow from it; features keep only what was claimed. */
const ledger = rolePart("recharge", (role) => ({ payments: paidBefore(role), rebated: 0 }));

/** Before there was a ledger the VIP level alone knew what had been paid, in ingots of a tenth of a yuan. */
function paidBefore({ parts, createdAt }: RoleData): Payment[] {
  const { paid } = Object(parts.vip) as { readonly paid?: number };
  return paid ? [[createdAt, 0, paid / 10]] : [];
}

const DAY_MS = 86_400_000;
/**
 * What the veteran has paid for, and how many days ago. His features know already what came of it. Without today's gift
 * for one yuan he would be offered it over whatever he looks at.
 */
const BOUGHT_BEFORE: readonly (readonly [days: number, ...indexes: number[]])[] = [
  [40, 206, 6],
  [30, 11, 12, 13, 14, 15],
  [11, 1, 2, 31],
  [3, 203],
  [0, 201, 202, 201, 2320],
];
const BACHELOR_BOUGHT: typeof BOUGHT_BEFORE = [[1, 201, 202, 201]];

/** Puts into the ledger what sample players have paid for earlier. */
export function boughtBefore(player: Player, days: number, ...indexes: readonly number[]): void {
  for (const index of indexes) {
    const { price = 0 } = RechargeCfg.instance.getRecharCfgByIndex(index) ?? {};
    ledger(player).payments.push([clock.now() - days * DAY_MS, index, price]);
  }
}

veteran((player) => {
  const bought = player.role.account === BACHELOR ? BACHELOR_BOUGHT : BOUGHT_BEFORE;
  for (const [days, ...indexes] of bought) boughtBefore(player, days, ...indexes);
});

/** The strongest of a server have paid most. */
const PEOPLE_PAID = [7000, 4200, 2600, 1300, 1020, 640, 330, 210, 128, 98, 36, 30, 12, 6];
eachPerson((person, place) => {
  const yuan = PEOPLE_PAID[place];
  if (yuan) ledger(person).payments.push([clock.now() - 20 * DAY_MS, 0, yuan]);
});

const sales: (readonly [is: (index: number) => boolean, sale: Sale])[] = [];

/** Names the products of a feature, with what has to be known before and done after a payment for one. */
export function sells(is: (index: number) => boolean, sale: Sale): void {
  sales.push([is, sale]);
}

/** Hears of every payment, whatever it was for. */
export const onPayment: ((player: Player, index: number) => void)[] = [];

export const paymentsOf = (player: Player, since = 0, until = Number.POSITIVE_INFINITY): readonly Payment[] =>
  ledger(player).payments.filter(([time]) => time >= since && time < until);

/** In yuan. */
export const paidSince = (player: Player, since = 0, until?: number): number =>
  paymentsOf(player, since, until).reduce((sum, [, , yuan]) => sum + yuan, 0);

/** Of all that was paid a part comes back to who plays in the app; so much still waits for it. */
export const toRebate = (player: Player): number => Math.max(0, paidSince(player) - ledger(player).rebated);

export function takeRebate(player: Player): void {
  ledger(player).rebated = paidSince(player);
}

export const timesBought = (player: Player, index: number, since = 0): number =>
  paymentsOf(player, since).filter((payment) => payment[1] === index).length;

/** Why a role can't have a product now; 0 when it can. To be asked before the order and again before the payment. */
export function refusalOf(player: Player, index: number): number {
  if (!RechargeCfg.instance.getRecharCfgByIndex(index)) return REFUSED;
  for (const [is, sale] of sales) {
    const code = is(index) ? (sale.refusal?.(player, index) ?? 0) : 0;
    if (code !== 0) return code;
  }
  return 0;
}

const paidYuan = deed("recharge");

/**
 * A product is paid, with money or with what stands for it: all that it brings comes now. The record is told last, for
 * every page looks at its own feature again when it comes.
 */
export function paid(player: Player, index: number): void {
  const product = RechargeCfg.instance.getRecharCfgByIndex(index);
  if (!product) return;
  const isFirst = timesBought(player, index) === 0;
  ledger(player).payments.push([clock.now(), index, product.price]);
  give(player, [...product.rewards, ...(isFirst ? product.firstBonus : [])], BOUGHT);
  for (const [is, sale] of sales) if (is(index)) sale.bought?.(player, index);
  for (const hear of onPayment) hear(player, index);
  paidYuan(player, product.price);
  tell(player);
}

const soldSince = (index: number): number =>
  Math.max(...sales.map(([is, sale]) => (is(index) && sale.soldSince?.(index)) || 0), 0);

function recordOf(player: Player): Recharged {
  const bought = [...new Set(paymentsOf(player).map(([, index]) => index))].filter((index) => index > 0);
  const counts = bought.map((index) => [index, timesBought(player, index, soldSince(index))] as const);
  // Each product pays its bonus with the first purchase alone.
  const used = bought.map((index) => [index, timesBought(player, index)] as const);
  return [0, counts, used, paidSince(player), paidSince(player, days().begin), toRebate(player)];
}

const tell = (player: Player): void => player.send(recharged, recordOf(player));
export const tellRecharged = tell;
answer(askRecharged, tell);
keepsTold(tell);

/** The latest order of each role. What it costs and brings stands in the table, whatever the client says. */
const orders = new Map<number, Order>();

answer(askOrder, (player, [index]) => {
  const refusal = refusalOf(player, index);
  if (refusal !== 0) {
    player.send(signedOrder, [refusal]);
    return;
  }
  const order = { player, index, orderCode: randomUUID(), signature: randomUUID() };
  orders.set(player.id, order);
  player.send(signedOrder, [0, Math.floor(clock.now() / 1000), order.orderCode, order.signature]);
});

/**
 * The web's payment: nothing is charged on this machine, an order is simply paid. Each counts once, and none is paid for
 * what can't be had any more.
 */
featureRoutes.push(async (request, response, url) => {
  if (url.pathname !== "/local/pay" || request.method !== "POST") return false;
  const { role_id, game_unique_code, game_sign } = await readBody(request);
  const order = orders.get(Number(role_id));
  if (!order || order.orderCode !== game_unique_code || order.signature !== game_sign) {
    return sendJson(response, { code: REFUSED }, 400);
  }
  const { player, index } = order;
  orders.delete(player.id);
  const refusal = refusalOf(player, index);
  if (refusal !== 0) return sendJson(response, { code: refusal }, 409);
  paid(player, index);
  World.instance.store.save();
  return sendJson(response, { code: 0 });
});
