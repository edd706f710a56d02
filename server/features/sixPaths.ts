/*
 * Keeps what a player does in a day for the six sects: might comes in from bosses and urns, cheers
 * turn it into gifts to a sect, and boosts make later cheers leave rewards waiting. Code that
 * serves one player goes through `today`, which starts a fresh day before anything is read or
 * changed, while the sums over all roles read the raw records and compare their date instead.
 * Requests change the record first, then send the new state, then answer with a code, where 0
 * means done. The scenes feed the same record through `earnMight` and `remember`, and take their
 * order of sects from `ranking`.
 */
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { PrivilegeCfg } from "../../src/modules/config/PrivilegeCfg";
import { SceneCopySixKarmaCfg, type Unit } from "../../src/modules/config/SceneCopySixKarmaCfg";
import {
  boost,
  boostClaimed,
  boosted,
  claimBoost,
  copyInfo,
  type DropRecord,
  deliver,
  delivered,
} from "../../src/modules/sixkarmacopy/messages";
import { CHEER_AREAS, CHEERED, HUB, P } from "../../src/modules/sixkarmacopy/places";
import { clock } from "../game/clock";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { people } from "../game/people";
import { days } from "../game/periods";
import { REFUSED, TOO_FEW } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { World } from "../game/World";
import { give, spend } from "./bag";
import { guildOf } from "./guilds";
import { visitOf } from "./scene";
import { vipLevel } from "./vip";

type Items = readonly (readonly [itemId: number, count: number])[];

const [SECTS, MOST_BOOSTS] = [6, 5];
const BOOST_PRIVILEGE = 124;
const SETTLEMENT = 1;
const MOST_RECORDS = 30;
const [DEEDS_EACH, HIGHEST_ACTIVITY] = [5, 10];
const REACH = 400;
const [TOO_LITTLE_MIGHT, CHEERED_ENOUGH, BOOSTED_ENOUGH, NO_MORE_BOOSTS, NOTHING_WAITS] = [
  11072, 11073, 11074, 11075, 11076,
];
/** What is given to the sects until then decides about their generals. */
const COUNTED_UNTIL = [20, 42] as const;

/**
 * A missing parameter list becomes an empty one, so callers destructure with defaults and needn't
 * check for null.
 */
const param = (id: number): readonly number[] => BlendCfg.instance.getIntParam(id) ?? [];
/**
 * Makes a new array on each call. The counts are changed in place, so a shared one would mix up
 * boosts, gifts and waiting rewards.
 */
const zeros = (): number[] => new Array<number>(SECTS).fill(0);

const record = rolePart("sixPaths", () => ({
  date: "",
  might: 0,
  /** Bosses that have brought something. */
  kills: 0,
  /** All that has been done: killed, gathered and given. */
  deeds: 0,
  cheers: 0,
  boosts: zeros(),
  /** Boost rewards that wait. */
  waiting: zeros(),
  given: zeros(),
  /** The part of it that decides about the generals. */
  counted: zeros(),
  drops: [] as DropRecord[],
}));
type Day = ReturnType<typeof record>;

/** What he didn't fetch yesterday he gets with the first look at the new day. */
export function today(player: Player): Day {
  const own = record(player);
  const date = days().name;
  if (own.date === date) return own;
  // Has to be summed before the reset below wipes `waiting`.
  const left = own.waiting.reduce((sum, count) => sum + count, 0);
  const fresh = { boosts: zeros(), waiting: zeros(), given: zeros(), counted: zeros() };
  // `drops` isn't reset, so finds outlive the day and only `remember` bounds them. The date is set
  // before anything is given, so a further call of `today` returns at once and can't pay twice.
  Object.assign(own, { date, might: 0, kills: 0, deeds: 0, cheers: 0, ...fresh });
  if (left > 0) give(player, shards(left), SETTLEMENT);
  return own;
}

/**
 * The first entry of the parameter is the item; the second, read in `cheer`, is how many one boost
 * adds for each cheer.
 */
const shards = (count: number): Items => [[param(P.boostReward)[0] ?? 0, count]];
/**
 * Starts at 1 and rises with every fifth deed: 12 deeds give 1 + 2 = 3, and from 45 deeds on it
 * stays at 10.
 */
const activityOf = ({ deeds }: Day): number => Math.min(HIGHEST_ACTIVITY, 1 + Math.floor(deeds / DEEDS_EACH));
export const fatigueLeft = (player: Player): number => Math.max(0, (param(P.fatigue)[0] ?? 0) - today(player).kills);

// ---- the sects

interface Gift {
  readonly name: string;
  readonly might: number;
}

/** What the sample people of a server have given by this hour. */
function giftsOfPeople({ role }: Player, sect: number, hour: number): Gift[] {
  return people(role.serverId).flatMap(({ role: { name } }, place) => {
    // Depends only on place and hour, so repeated calls within an hour agree. At 18 o'clock place
    // 5 has floor(20 * 5 / 40) = 2 cheers, which is 200 might.
    const cheers = Math.floor(((hour + 2) * (1 + ((place * 5) % 7))) / 40);
    // Five and six share no divisor, so each sect gets its own two places among the first twelve:
    // sect 1 gets places 5 and 11.
    return place < 2 * SECTS && place % SECTS === (sect * 5) % SECTS && cheers > 0
      ? [{ name, might: 100 * cheers }]
      : [];
  });
}

function giftsTo(player: Player, sect: number, isCounted = false): Gift[] {
  const date = days().name;
  const given = World.instance.store.roles.flatMap((role): Gift[] => {
    const own = record({ role });
    // A record of another day counts as nothing. It isn't rolled over here, since that would also
    // pay out what waits for its owner.
    const might = own.date === date ? ((isCounted ? own.counted : own.given)[sect] ?? 0) : 0;
    return might > 0 ? [{ name: role.name, might }] : [];
  });
  const hour = new Date(clock.now()).getHours();
  // For the counted sum the hour stops at 20, so this share of the ranking stands still for the
  // rest of the evening.
  const all = [...given, ...giftsOfPeople(player, sect, isCounted ? Math.min(hour, COUNTED_UNTIL[0]) : hour)];
  return all.sort((a, b) => b.might - a.might);
}

const sum = (gifts: readonly Gift[]): number => gifts.reduce((all, { might }) => all + might, 0);
const everySect = Array.from({ length: SECTS }, (_, sect) => sect);

/** The sects with the most might first, as it was when their generals grew weak. */
export const ranking = (player: Player): number[] =>
  everySect
    .map((sect) => [sect + 1, sum(giftsTo(player, sect, true))] as const)
    .sort(([, a], [, b]) => b - a)
    .map(([area]) => area);

export function tellCopyInfo(player: Player): void {
  const own = today(player);
  // Each list starts with its largest gift, which is why the first entry can name the top giver
  // below.
  const gifts = everySect.map((sect) => giftsTo(player, sect));
  const [cheerRewards = 0, cheers = 0] = [param(P.cheerRewards)[0], param(P.cheers)[0]];
  player.send(copyInfo, [
    gifts.map(sum),
    [own.might, fatigueLeft(player), Math.max(0, cheerRewards - own.cheers), Math.max(0, cheers - own.cheers)],
    gifts.map((list, sect) => [own.boosts[sect] ?? 0, list[0]?.name ?? "", (own.waiting[sect] ?? 0) > 0] as const),
    MOST_BOOSTS,
    own.boosts.reduce((all, count) => all + count, 0),
    activityOf(own),
    guildOf(player)?.sect ?? 0,
  ]);
}

keepsTold(tellCopyInfo);

// ---- might

/** He can hold no more, or has what pays for all cheers that still bring something: urns then hold nothing else. */
export function hasEnoughMight(player: Player): boolean {
  const { might, cheers } = today(player);
  const [[most = 0], [price = 1], [rewarded = 0]] = [param(P.might), param(P.cheerCost), param(P.cheerRewards)];
  // With a price of 100, three rewarded cheers and one of them done, 200 might is enough. Once all
  // rewarded cheers are done, even 0 is.
  return might >= most || might / price >= rewarded - cheers;
}

/** What is more than the player can hold is lost. */
export function earnMight(player: Player, might: number): void {
  const own = today(player);
  own.might = Math.min(param(P.might)[0] ?? 0, own.might + might);
  // Counts even if no might was added, as for a helper who didn't strike last or a player at the
  // limit, so activity still grows.
  own.deeds++;
}

export function remember(player: Player, mapId: number, occ: number, kind: number, items: Items): void {
  const { drops } = today(player);
  drops.push(...items.map(([id, count]): DropRecord => [clock.now(), mapId, occ, kind, id, count]));
  // With 32 records the two oldest go; below the limit the count is negative and splice removes
  // nothing.
  drops.splice(0, drops.length - MOST_RECORDS);
}

function isAt(player: Player, { mapId, occ }: Unit): boolean {
  const visit = visitOf(player);
  const npc = [...(visit?.room.npcs.values() ?? [])].find(([, id]) => id === occ);
  if (!visit || !npc || visit.room.sceneId !== mapId || visit.fighter.isDead) return false;
  const [x, y] = npc[4];
  return visit.room.grid.distance(visit.fighter.cell, { x, y }) <= REACH;
}

function cheer(player: Player, npcId: number): number {
  const unit = SceneCopySixKarmaCfg.instance.getCfgByOccId(npcId);
  const own = today(player);
  const [price = 0] = param(P.cheerCost);
  // An unknown npc has no type and fails here too. All checks come before the first change, so a
  // refusal leaves the record as it was.
  if (unit?.objType !== CHEERED || unit.mapId !== HUB || !isAt(player, unit)) return REFUSED;
  if (own.might < price) return TOO_LITTLE_MIGHT;
  if (own.cheers >= (param(P.cheers)[0] ?? 0)) return CHEERED_ENOUGH;
  // Areas count from 1 after the offset, the arrays from 0.
  const sect = unit.areaId - CHEER_AREAS - 1;
  const now = new Date(clock.now());
  // Compares minutes of the day: 20:41 is 1241 and still counts, 20:42 is 1242 and doesn't.
  const isCounted = now.getHours() * 60 + now.getMinutes() < COUNTED_UNTIL[0] * 60 + COUNTED_UNTIL[1];
  own.might -= price;
  own.given[sect] = (own.given[sect] ?? 0) + price;
  if (isCounted) own.counted[sect] = (own.counted[sect] ?? 0) + price;
  // Must run before the two counters below: the limit looks at cheers already done, and the
  // activity leaves out this one.
  if (own.cheers < (param(P.cheerRewards)[0] ?? 0)) give(player, thanksOf(unit.areaId - CHEER_AREAS, own), SETTLEMENT);
  own.cheers++;
  own.deeds++;
  const [, each = 0] = param(P.boostReward);
  // Uses the boosts held now, so a later boost adds nothing for earlier cheers. With 2 for each
  // boost and two boosts, 4 more wait.
  own.waiting[sect] = (own.waiting[sect] ?? 0) + each * (own.boosts[sect] ?? 0);
  return 0;
}

/** Who has been active gets one more of the first thing for each level. */
function thanksOf(areaId: number, own: Day): Items {
  const list = param(SceneCopySixKarmaCfg.instance.getNpcBlendIdByAreaId(areaId));
  // The list alternates id and count. At activity 3, [7, 10, 8, 5] becomes 12 of item 7 and 5 of
  // item 8.
  return list.flatMap((id, i) => {
    if (i % 2 === 1) return [];
    return [[id, (list[i + 1] ?? 0) + (i === 0 ? activityOf(own) - 1 : 0)] as const];
  });
}

answer(deliver, (player, [npcId]) => {
  const code = cheer(player, npcId);
  if (code === 0) tellCopyInfo(player);
  player.send(delivered, [code, npcId]);
});

// ---- boosts

function boostSect(player: Player, areaId: number): number {
  const { boosts } = today(player);
  const level = boosts[areaId - 1];
  const [item = 0, count = 0] = param(P.boostCost);
  const most = PrivilegeCfg.instance.getVipInfoByLevel(vipLevel(player), BOOST_PRIVILEGE)?.[1] ?? 0;
  if (level === undefined) return REFUSED;
  if (level >= MOST_BOOSTS) return BOOSTED_ENOUGH;
  if (boosts.reduce((all, times) => all + times, 0) >= most) return NO_MORE_BOOSTS;
  // Stands last because it takes the items; after it nothing may refuse any more.
  if (count > 0 && !spend(player, [[item, count]])) return TOO_FEW;
  boosts[areaId - 1] = level + 1;
  return 0;
}

answer(boost, (player, [areaId]) => {
  const code = boostSect(player, areaId);
  if (code === 0) tellCopyInfo(player);
  player.send(boosted, [code, areaId]);
});

answer(claimBoost, (player, [areaId]) => {
  const { waiting } = today(player);
  const count = waiting[areaId - 1] ?? 0;
  if (count > 0) {
    waiting[areaId - 1] = 0;
    give(player, shards(count), SETTLEMENT);
    tellCopyInfo(player);
  }
  player.send(boostClaimed, [count > 0 ? 0 : NOTHING_WAITS, areaId]);
});

/** His guild stands by the third sect; he has boosted it and cheered for it. */
veteran((player) => {
  const own = today(player);
  const [item = 0] = param(P.boostCost);
  Object.assign(own, { might: 650, kills: 3, deeds: 12, cheers: 2 });
  Object.assign(own, { boosts: [0, 1, 2, 0, 0, 0], waiting: [0, 0, 4, 0, 0, 0], given: [0, 0, 200, 0, 0, 0] });
  // A copy, because `cheer` adds to both arrays and a shared one would count each gift twice.
  own.counted = [...own.given];
  give(player, [[item, 6]], SETTLEMENT);
});
