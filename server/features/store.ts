import { StoreCfg } from "../../src/modules/config/StoreCfg";
import { BOUND_INGOT, INGOT } from "../../src/modules/player/currencies";
import {
  askMall,
  buyWare,
  changedPurchases,
  mallPurchases,
  type Purchase,
  wareBought,
} from "../../src/modules/store/messages";
import { clock } from "../game/clock";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { NO_ROOM, REFUSED, SOLD_OUT, TOO_POOR } from "../game/refusals";
import { answer } from "../game/requests";
import { countOf, give, hasRoom, spend } from "./bag";
import { deed } from "./deeds";

const NINE_DOOR_COIN = 94730001;
const BOUGHT = 6;
const MOST_AT_ONCE = 9999;

const SHORT: Readonly<Record<number, number>> = { [INGOT]: 12012, [BOUND_INGOT]: 12016 };

const DAILY = 1;
const WEEKLY = 2;
const DAY_MS = 86_400_000;

const wareTaken = deed("buy");

/** Limited wares by their id, with the period that the count is for. */
const bought = rolePart("store", (): Record<number, { count: number; period: number }> => ({}));

/** Days and weeks since a Monday, in the server's time zone; 0 for ever. */
function periodOf(limitKind: number): number {
  const now = new Date(clock.now());
  const day = Math.floor((now.getTime() - now.getTimezoneOffset() * 60_000) / DAY_MS) + 3;
  if (limitKind === DAILY) return day;
  return limitKind === WEEKLY ? Math.floor(day / 7) : 0;
}

function countBought(player: Player, mallId: number): number {
  const entry = bought(player)[mallId];
  const [kind = 0] = StoreCfg.instance.getCfgByitemId(mallId)?.limit ?? [];
  return entry && entry.period === periodOf(kind) ? entry.count : 0;
}

const purchases = (player: Player): Purchase[] =>
  Object.keys(bought(player)).map((id) => [Number(id), countBought(player, Number(id))]);

const coins = (player: Player): number => countOf(player, NINE_DOOR_COIN);

answer(askMall, (player) => player.send(mallPurchases, [purchases(player), coins(player)]));
keepsTold((player) => player.send(changedPurchases, [purchases(player), coins(player)]));

/** Shops whose wares can't be had at any time; who runs them sells them by `buy`. */
export const ownCounters = new Set<number>();

answer(buyWare, (player, [mallId, count]) => {
  const isHere = !ownCounters.has(StoreCfg.instance.getCfgByitemId(mallId)?.type ?? 0);
  player.send(wareBought, [isHere ? buy(player, mallId, count) : REFUSED]);
});

/** Sells a ware; what is bought on the way to something else has a source of its own. Answers a code, 0 when it is done. */
export function buy(player: Player, mallId: number, count: number, source = BOUGHT): number {
  const ware = StoreCfg.instance.getCfgByitemId(mallId);
  const [currency, price] = ware?.price ?? [];
  if (!ware || !currency || !price || count <= 0 || count > MOST_AT_ONCE) return REFUSED;
  const [kind = 0, most = 0] = ware.limit;
  const total = countBought(player, mallId) + count;
  if (kind > 0 && most > 0 && total > most) return SOLD_OUT;
  const goods = [[ware.itemId, ware.count * count]] as const;
  if (!hasRoom(player, goods)) return NO_ROOM;
  if (!spend(player, [[currency, price * count]])) return SHORT[currency] ?? TOO_POOR;
  if (kind > 0) {
    bought(player)[mallId] = { count: total, period: periodOf(kind) };
    player.send(changedPurchases, [[[mallId, total]], coins(player)]);
  }
  give(player, goods, source);
  wareTaken(player, count);
  return 0;
}
