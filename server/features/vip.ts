/*
 * Works out a paid level from all the money a player has paid, gives the gifts of each level and
 * each day, and sells further attempts for maps. The level itself isn't stored: it is counted anew
 * from the payments whenever it is needed, and only claimed gifts and today's purchases are kept.
 * Bag and function conditions get the same count through the hooks they offer. Each payment and
 * each successful claim tells the player his state again, while a purchase tells him the privilege
 * rows.
 */
import { PrivilegeCfg } from "../../src/modules/config/PrivilegeCfg";
import { SceneCfg } from "../../src/modules/config/SceneCfg";
import { dailyCopies } from "../../src/modules/dailyDungeon/dailyCopies";
import { buyTimes, timesBought } from "../../src/modules/dungeon/messages";
import type { PrivilegeRow } from "../../src/modules/vip/facts";
import {
  askPrivileges,
  askVip,
  claimVipDay,
  claimVipLevel,
  privileges,
  privilegesChanged,
  type VipState,
  vip,
  vipChanged,
  vipDayClaimed,
  vipLevelClaimed,
} from "../../src/modules/vip/messages";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { dayPart, days, renew } from "../game/periods";
import { NO_BOUND_INGOTS, NO_ROOM, REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { bagRights, give, hasRoom } from "./bag";
import { grantAttempts } from "./copyTimes";
import { reached } from "./functions";
import { TOLD } from "./gains";
import { pay } from "./purse";
import { onPayment, paidSince } from "./recharge";

const NOTHING_LEFT = 42631;

/**
 * How often each privilege was bought, by its type, and the day for which that holds.
 */
const record = rolePart("vip", () => ({ day: "", bought: {} as Record<number, number> }));
/** The levels whose gifts were taken, and whether today's was. */
const gifts = rolePart("vipGifts", () => ({ claimed: [] as number[] }));
const dayGift = dayPart("vipDay", () => ({ isClaimed: false }));

/** The maps whose attempts a privilege sells; the first one names the purchase. Features add theirs. */
export const sales = new Map<number, number[]>();
// Several maps can hang on one privilege, so each is added to the list already there instead of
// replacing it.
for (const { buys, mapId } of dailyCopies.values()) sales.set(buys, [...(sales.get(buys) ?? []), mapId]);

/**
 * The total a player must have paid to leave this level for the next one; 0 if the level has no
 * row.
 */
const needOf = (level: number): number => PrivilegeCfg.instance.getCfgByType(level)?.need ?? 0;

/** The first level whose price for the next one isn't paid. */
export function vipLevel(player: Player): number {
  const yuan = paidSince(player);
  const highest = PrivilegeCfg.instance.getVipMaxLevel();
  let level = 0;
  // Needs are totals and aren't used up on the way. If levels 0 to 2 needed 10, 50 and 100,
  // someone with 98 would pass the first two and stop at 2. The highest level ends the count
  // whatever was paid.
  while (level < highest && yuan >= needOf(level)) level++;
  return level;
}
bagRights.vipLevel = vipLevel;
/** Conditions of functions that ask for a paid level. */
reached.set(5, vipLevel);

const stateOf = (player: Player): VipState => [
  vipLevel(player),
  paidSince(player),
  gifts(player).claimed,
  dayGift(player).isClaimed,
];
const tellVip = (player: Player): void => player.send(vipChanged, stateOf(player));
answer(askVip, (player) => player.send(vip, stateOf(player)));

onPayment.push(tellVip);
keepsTold(tellVip);

/** Gives what a level brings once; both series keep what they have paid. */
export function claimLevel(player: Player, level: number, reached: number, claimed: number[]): number {
  // A level without a row or without rewards ends up with an empty list and is refused. `reached`
  // is the parameter here and hides the imported map of that name.
  const { rewards = [] } = PrivilegeCfg.instance.getCfgByType(level) ?? {};
  if (rewards.length === 0 || level > reached || claimed.includes(level)) return REFUSED;
  if (!hasRoom(player, rewards)) return NO_ROOM;
  // `claimed` is the stored list itself, so this push is what marks the level as taken. It comes
  // after the check for room, so a player with a full bag can try again later.
  claimed.push(level);
  give(player, rewards, TOLD);
  return 0;
}

answer(claimVipLevel, (player, [level]) => {
  // The lowest level, 0, is the state before any payment and has nothing to claim.
  const code = level > 0 ? claimLevel(player, level, vipLevel(player), gifts(player).claimed) : REFUSED;
  player.send(vipLevelClaimed, [code]);
  if (code === 0) tellVip(player);
});

function claimDay(player: Player): number {
  // Only the row of the present level counts; the daily gifts of lower levels aren't added to it.
  const { dayRewards = [] } = PrivilegeCfg.instance.getCfgByType(vipLevel(player)) ?? {};
  if (vipLevel(player) === 0 || dayRewards.length === 0 || dayGift(player).isClaimed) return REFUSED;
  if (!hasRoom(player, dayRewards)) return NO_ROOM;
  // Marked in the part of the day, which starts anew with the next one and so opens the gift
  // again.
  dayGift(player).isClaimed = true;
  give(player, dayRewards, TOLD);
  return 0;
}

answer(claimVipDay, (player) => {
  const code = claimDay(player);
  player.send(vipDayClaimed, [code]);
  if (code === 0) tellVip(player);
});

veteran((player) => {
  gifts(player).claimed = [1, 2, 3, 4];
});

// ---- attempts that can be bought

/** By privilege; each day begins anew. */
function boughtOf(player: Player): Record<number, number> {
  // A new day puts a new object in place of the old one. Ask here each time instead of holding on
  // to the result, or a count may be written to yesterday's.
  return renew(record(player), "day", days(), { bought: {} }).bought;
}

const rowsOf = (player: Player): PrivilegeRow[] =>
  [...sales].map(([type, [mapId = 0]]) => [type, boughtOf(player)[type] ?? 0, mapId]);

answer(askPrivileges, (player) => player.send(privileges, [rowsOf(player)]));
keepsTold((player) => player.send(privilegesChanged, [rowsOf(player)]));

answer(buyTimes, (player, [sceneType]) => {
  const typeOf = (mapId: number): number => SceneCfg.instance.getSceneType(mapId);
  // The request names a scene type and not a privilege, so the sale is found through its maps: one
  // map of that type is enough. If none has it, `type` stays undefined and the request is refused.
  const [type] = [...sales].find(([, mapIds]) => mapIds.some((mapId) => typeOf(mapId) === sceneType)) ?? [];
  player.send(timesBought, [type ? buyOne(player, type) : REFUSED]);
});

/** How often the player has bought it today. */
export const boughtToday = (player: Player, type: number): number => boughtOf(player)[type] ?? 0;

/** Sells one more of what a privilege allows, at the price of the next one. */
export function buyOne(player: Player, type: number): number {
  const [level, cfg] = [vipLevel(player), PrivilegeCfg.instance];
  const bought = boughtOf(player)[type] ?? 0;
  // The second entry of the row is the limit for a day. A level that doesn't have the privilege
  // has no row, which counts as a limit of 0.
  if (bought >= (cfg.getVipInfoByLevel(level, type)?.[1] ?? 0)) return NOTHING_LEFT;
  const prices = cfg.getCostByLevel(level, type)?.[1] ?? [];
  // Beyond the end of the list the last price holds: with two prices the first purchase takes
  // index 0, the second and all later ones index 1. An empty list gives index -1 and thus no
  // price.
  const price = prices[Math.min(bought, prices.length - 1)];
  // Without a price nothing is sold; an attempt is never given for free here. Paying is the last
  // thing that can fail, so the count below rises only for what was paid.
  if (!price || !pay(player, [price])) return NO_BOUND_INGOTS;
  boughtOf(player)[type] = bought + 1;
  player.send(privilegesChanged, [rowsOf(player)]);
  // One purchase adds an attempt to each map of the privilege, not just to the one that names it.
  for (const mapId of sales.get(type) ?? []) grantAttempts(player, mapId);
  return 0;
}
