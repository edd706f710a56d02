/*
 * Sells permanent tiers and a halo that runs out, and pays the daily awards, sign-ins and cards
 * that come with them. Ownership is not stored here but worked out from the player's payments; own
 * keeps the lasting counters and today what starts again with the day. Loading the module
 * registers its handlers and hooks for messages, purchases, dungeon attempts, merged fights and
 * boss kills. Claims check first, change state next and hand out goods last, and a successful one
 * sends the whole state before its own reply.
 */
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { PrivilegeCfg } from "../../src/modules/config/PrivilegeCfg";
import * as messages from "../../src/modules/shangyehua/messages";
import { clock } from "../game/clock";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { dayPart } from "../game/periods";
import { NO_ROOM, REFUSED, SOLD_OUT } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { give, hasRoom } from "./bag";
import { grantAttempts, moreAttempts } from "./copyTimes";
import { onDeed } from "./deeds";
import { effectProgress, isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { haloRank, haloStar, raiseHalo } from "./guanghuan";
import { haloRights } from "./mergedFights";
import { boughtBefore, paymentsOf, sells, timesBought } from "./recharge";
import { sales } from "./vip";

const HALO = 507;
const [TIERS_FUNCTION, HALO_FUNCTION] = [71002, 431];
const DAY_MS = 86_400_000;
const HALO_MS = 30 * DAY_MS;
const [KILLS_A_DAY, KILL_ITEM] = [99001, 99003];
/** The daily award of the golden tier is doubled each seventh time. */
const [GOLD, DOUBLED_EACH] = [506, 7];

const own = rolePart("protagonist", () => ({
  /** How often each daily award was claimed. */
  days: {} as Record<number, number>,
  cards: 0,
  signed: 0,
  /** When the halo was offered first. */
  offered: 0,
}));
const today = dayPart("protagonistToday", () => ({ claimed: [] as number[], hasSigned: false, kills: 0 }));

const rowOf = (id: number) => DataCfg.getCfgById("protagonist_privilege", id);
/**
 * The halo shares the table with the tiers but has an end and two offers, so it is kept out of
 * whatever treats a tier as bought once for good.
 */
const tiers = () => DataCfg.rows("protagonist_privilege").filter(({ Id }) => Id !== HALO);
/**
 * A missing parameter counts as 0. For the daily limit of kills that means that no kill brings a
 * card.
 */
const numberOf = (parameter: number): number => BlendCfg.instance.getIntParam(parameter)?.[0] ?? 0;

// ---- what is owned

/** Each payment adds its days to those that are left; 0 for who has never had it. */
function haloEnd(player: Player): number {
  // Payments on day 0 and day 2 give max(0, 0) + 30 = 30, then max(30, 2) + 30 = 60. A payment
  // after the halo has run out counts from its own time, so the gap is not filled. The sum depends
  // on the payments coming in order of time.
  const { rechargeId, discountId } = rowOf(HALO) ?? {};
  return paymentsOf(player)
    .filter(([, index]) => index === rechargeId || index === discountId)
    .reduce((end, [time]) => Math.max(end, time) + HALO_MS, 0);
}
const hasHalo = (player: Player): boolean => haloEnd(player) > clock.now();
// The halo check is put into this hook when the module loads; players without a running halo are
// refused when they ask to merge fights.
haloRights.isActive = hasHalo;

const isOwned = (player: Player, id: number): boolean =>
  id === HALO ? hasHalo(player) : timesBought(player, rowOf(id)?.rechargeId ?? 0) > 0;

const salesOf = (tier: number) => PrivilegeCfg.instance.getCfgByType(tier)?.nodes ?? [];
// The extra attempts are summed anew at each call from the tiers owned at that moment. A sale adds
// its count if the maps listed for its type include the one asked about, so several owned tiers
// add up.
moreAttempts.push((player, mapId) =>
  tiers()
    .filter(({ Id }) => isOwned(player, Id))
    .flatMap(({ Id }) => salesOf(Id))
    .reduce((sum, [type = 0, count = 0]) => sum + (sales.get(type)?.includes(mapId) ? count : 0), 0),
);

// ---- what is told

/** The halo is cheaper during the first day on which the player could have it. */
function discountEnd(player: Player): number {
  // 0 lies in the past, so a player to whom the function is still closed cannot buy the cheaper
  // offer either.
  if (!isFunctionOpen(player, HALO_FUNCTION)) return 0;
  // Asking has an effect: the first call after the function has opened stores the time, and the
  // day of the discount runs from there. Later calls leave it as it is.
  own(player).offered ||= clock.now();
  return own(player).offered + DAY_MS;
}

function recordOf(player: Player, id: number): messages.PrivilegeRecord {
  const { days, cards } = own(player);
  const { claimed, hasSigned } = today(player);
  const end = id === HALO ? haloEnd(player) : 0;
  // The halo stays unlocked once it has been paid for, even after it has run out; whether it still
  // runs is seen from the end, which is sent along. A tier is unlocked when it is owned.
  const isUnlocked = id === HALO ? end > 0 : isOwned(player, id);
  // The client reads these by position, so a field without a use here is still sent as 0 to keep
  // the others in place.
  return [
    id,
    0,
    0,
    claimed.includes(id) ? 1 : 0,
    isUnlocked ? 1 : 0,
    0,
    0,
    0,
    days[id] ?? 0,
    end,
    0,
    id === HALO ? cards : 0,
    id === HALO && hasSigned ? 1 : 0,
  ];
}

function tell(player: Player): void {
  const records = DataCfg.rows("protagonist_privilege").map(({ Id }) => recordOf(player, Id));
  const totals = [0, 0, 0, 0, 0, rowOf(HALO)?.discountId ?? 0, discountEnd(player)] as const;
  player.send(messages.protagonist, [records, totals, haloRank(player)]);
}
answer(messages.askProtagonist, tell);
keepsTold(tell);

effectProgress.set(TIERS_FUNCTION, (player) =>
  tiers().map(({ Id, activeIdList }) => {
    // The place within the current round of seven: after 11 claims it is 4, after 7 or 14 it is 0
    // again.
    const days = own(player).days[Id] ?? 0;
    return [activeIdList[0] ?? 0, 0, days % DOUBLED_EACH, 0, isOwned(player, Id) ? 1 : 0];
  }),
);

// ---- purchases

const tierBy = (index: number) => tiers().find(({ rechargeId }) => rechargeId === index);
sells((index) => tierBy(index) !== undefined, {
  refusal: (player, index) => (timesBought(player, index) > 0 ? SOLD_OUT : 0),
  bought(player, index) {
    const maps = salesOf(tierBy(index)?.Id ?? 0).flatMap(([type = 0]) => sales.get(type) ?? []);
    for (const mapId of maps) grantAttempts(player, mapId, 0);
    tell(player);
  },
});

sells((index) => index === rowOf(HALO)?.rechargeId || index === rowOf(HALO)?.discountId, {
  // The normal offer is never refused, as more days can be added at any time. The cheaper one is
  // refused from the moment its day is over.
  refusal: (player, index) => (index === rowOf(HALO)?.discountId && discountEnd(player) <= clock.now() ? SOLD_OUT : 0),
  bought: tell,
});

// ---- claims

function claimDay(player: Player, id: number): number {
  const award = rowOf(id)?.dailyAward ?? [];
  const { days } = own(player);
  const { claimed } = today(player);
  if (award.length === 0 || !isOwned(player, id) || claimed.includes(id)) return REFUSED;
  // This claim is counted in before the doubling is decided: with 6 claims behind him the golden
  // tier's count becomes 7, 7 % 7 is 0, and each amount is doubled.
  const count = (days[id] ?? 0) + 1;
  const times = id === GOLD && count % DOUBLED_EACH === 0 ? 2 : 1;
  const gains = award.map(([itemId, each]) => [itemId, each * times] as const);
  // A full bag is reported before anything is marked, so the award can still be claimed later the
  // same day.
  if (!hasRoom(player, gains)) return NO_ROOM;
  claimed.push(id);
  days[id] = count;
  give(player, gains, TOLD);
  return 0;
}

/** A day of signing in brings what is meant for the halo's star; after the last day they begin anew. */
function signIn(player: Player): number {
  if (!hasHalo(player) || today(player).hasSigned) return REFUSED;
  const rows = DataCfg.rows("protagonist_sign_in");
  // Counts the days signed, not those of the calendar. If the last day in the table were 30, 0
  // signed would give day 1, 29 would give day 30, and 30 would give day 1 again.
  const day = (own(player).signed % Math.max(...rows.map((row) => row.day))) + 1;
  const star = haloStar(player);
  // A range without a lower bound starts at 0, and one without an upper bound reaches up to
  // whatever star the player has.
  const isMeant = ([lowest = 0, highest = star]: readonly number[]): boolean => star >= lowest && star <= highest;
  const award = rows.find((row) => row.day === day && isMeant(row.levelRange))?.award ?? [];
  if (!hasRoom(player, award)) return NO_ROOM;
  own(player).signed++;
  today(player).hasSigned = true;
  give(player, award, TOLD);
  return 0;
}

/**
 * Turns all cards into items at once. The gains are made from the number read at the start, so
 * setting the counter to 0 before giving does not change them. With the halo over, cards stay
 * where they are until a new one is bought.
 */
function drawCard(player: Player, id: number): number {
  const { cards } = own(player);
  const gains = [[numberOf(KILL_ITEM), cards] as const];
  if (id !== HALO || cards === 0 || !hasHalo(player)) return REFUSED;
  if (!hasRoom(player, gains)) return NO_ROOM;
  own(player).cards = 0;
  give(player, gains, TOLD);
  return 0;
}

onDeed.push((player, name) => {
  // The limit is per day, as kills belong to today, while the cards pile up in own until they are
  // drawn.
  if (name !== "boss" || !hasHalo(player) || today(player).kills >= numberOf(KILLS_A_DAY)) return;
  today(player).kills++;
  own(player).cards++;
  tell(player);
});

/** The new state comes before the answer. */
function done(player: Player, code: number): number {
  if (code === 0) tell(player);
  return code;
}

answer(messages.claimPrivilegeDay, (player, [id]) =>
  player.send(messages.privilegeDayClaimed, [done(player, claimDay(player, id)), id]),
);
answer(messages.drawCard, (player, [id]) => player.send(messages.cardDrawn, [done(player, drawCard(player, id))]));
answer(messages.signIn, (player) => player.send(messages.signedIn, [done(player, signIn(player))]));
// Both requests sign in for the same day and get the same reply, so once one has succeeded the
// other is refused until the next day.
answer(messages.signInTotal, (player) => player.send(messages.signedIn, [done(player, signIn(player))]));
answer(messages.raiseHalo, (player, [, isOneKey]) =>
  player.send(messages.haloRaised, [done(player, raiseHalo(player, isOneKey))]),
);

/** Two tiers are his, today's award of one is taken; the halo ends in two days. */
veteran((player) => {
  const [purple, , gold] = tiers();
  boughtBefore(player, 12, purple?.rechargeId ?? 0, gold?.rechargeId ?? 0);
  // Paid for 28 days ago and lasting 30, which leaves the two days.
  boughtBefore(player, 28, rowOf(HALO)?.rechargeId ?? 0);
  Object.assign(own(player), { days: { [purple?.Id ?? 0]: 12, [gold?.Id ?? 0]: 11, [HALO]: 27 }, cards: 12 });
  // Long past the one day of the discount, so the cheaper offer is closed for him.
  own(player).offered = clock.now() - 30 * DAY_MS;
  today(player).claimed = [purple?.Id ?? 0];
});
