/*
 * Keeps a ladder of ranks for each server and lets players duel people whose ranks are near their
 * own. An opponent is not fought in person but as a match built by contender, either in a timed
 * copy or, if he is hopelessly weaker, not at all. Both ways end in judge, which exchanges ranks,
 * counts the attempt, starts the cool-down and makes a new offer. The ladder is world state shared
 * by all, while attempts, offer and past duels lie in each player's own record. Only offered ids
 * can be challenged, so an offer has to be made first.
 */
import * as messages from "../../src/modules/arena/messages";
import { ARENA_MAP, ARENA_SCENE, P, UNRANKED } from "../../src/modules/arena/places";
import { ArenaCfg } from "../../src/modules/config/ArenaCfg";
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { BOUND_INGOT, INGOT } from "../../src/modules/player/currencies";
import { clock } from "../game/clock";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { people, personOf } from "../game/people";
import { days, renew } from "../game/periods";
import { NO_BOUND_INGOTS, NO_INGOTS, NOTHING_LEFT, REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { BACHELOR, veteran } from "../game/veteran";
import { World, worldPart } from "../game/World";
import { looksOf } from "../scene/showRecord";
import { give } from "./bag";
import { contender, powerOf } from "./contenders";
import { copy, type Settlement } from "./copies";
import { timedCopies } from "./copyTimes";
import { isFunctionOpen } from "./functions";
import { LISTED } from "./gains";
import { sendLetter } from "./mail";
import { pay } from "./purse";
import { doors, type Entry } from "./scene";
import { sales } from "./vip";

const FUNCTION = 165;
const PRIVILEGE = 73;
/**
 * Both are in milliseconds, like the clock.
 */
const [DUEL_MS, COOL_DOWN_MS] = [120_000, 60_000];
const ATTEMPTS = 5;
/**
 * Eight near people are looked at for five places, so up to three can be new at each offer.
 */
const [OFFERED, NEAREST] = [5, 8];
const LEADERS = 10;
const KEPT_DUELS = 20;
const PAID_AT = 22;
const DAY_LETTER = 2001;
/** Who is so many times as strong as his opponent has won without a fight. */
const HOPELESS = 3;
const [COOLING_DOWN, HAVE_CHANGED] = [11081, 11083];

/**
 * `used` and `bought` count for one day, while `best`, the offer and the duels outlast it. `best`
 * starts at UNRANKED, so the first rank a player wins already counts as progress.
 */
const record = rolePart("arena", () => ({
  best: UNRANKED,
  coolDownEnd: 0,
  day: "",
  used: 0,
  bought: 0,
  offered: [] as number[],
  duels: [] as messages.Duel[],
}));
const recordOf = (player: Player): ReturnType<typeof record> =>
  renew(record(player), "day", days(), { used: 0, bought: 0 });

// ---- who stands on which rank

/** By server: the ranks of players, by their ids. */
const ranks = worldPart("arena", () => ({ servers: {} as Record<number, Record<number, number>> }));

/** Sample people hold the first ten ranks, the others lie ever further apart. */
const firstRank = (place: number): number => (place < 10 ? place + 1 : Math.round(10 * 990 ** ((place - 9) / 20)));

function ranksOf(serverId: number): Record<number, number> {
  const { servers } = ranks();
  // The ladder is filled on first use. Places 0 to 9 get ranks 1 to 10, place 10 gets 14, place 19
  // gets 315 and place 29 gets 9900. The gaps leave free ranks for people who are beaten by
  // newcomers.
  servers[serverId] ??= Object.fromEntries(people(serverId).map(({ id }, place) => [id, firstRank(place)]));
  return servers[serverId];
}

/**
 * Who has no entry in the ladder is unranked; UNRANKED itself is not stored there.
 */
const rankOf = ({ id, role }: Player): number => ranksOf(role.serverId)[id] ?? UNRANKED;

/** All who are ranked on a server, the best first. */
function ranked(serverId: number): readonly (readonly [person: Player, rank: number])[] {
  // Object keys are strings in order of id, so they are sorted by rank here and turned back into
  // numbers below.
  return Object.entries(ranksOf(serverId))
    .sort(([, a], [, b]) => a - b)
    .flatMap(([id, rank]) => {
      // An id for which nobody is found is left out of the list, but its rank stays taken.
      const person = personOf(Number(id));
      return person ? [[person, rank] as const] : [];
    });
}

/** The winner takes the better rank. Who loses it gets the old one or, against a newcomer, the next that is free. */
function exchange(winner: Player, loser: Player): void {
  // This is the stored ladder itself, so the writes below change it for everybody.
  const all = ranksOf(winner.role.serverId);
  const [old, better] = [rankOf(winner), rankOf(loser)];
  // Beating somebody of a worse rank moves nobody.
  if (better >= old) return;
  const taken = new Set(Object.values(all));
  let next = old;
  // Rank 40 beating rank 31 is a plain swap. A newcomer has no rank to hand over, so the loser of
  // rank 14 gets 15 or, if that is taken, the next free one.
  if (old === UNRANKED) for (next = better + 1; taken.has(next); ) next++;
  all[winner.id] = better;
  // A loser for whom no rank below UNRANKED is left drops off the ladder.
  if (next < UNRANKED) all[loser.id] = next;
  else delete all[loser.id];
}

// ---- what a player is told

/** The best ranks are held by people who have come as far as one can. */
const [BEST_POWER, STRONG_PLACES] = [850_000, 16];
const contenders = new WeakMap<Player, Player>();

function asContender(person: Player): Player {
  const known = contenders.get(person);
  if (known) return known;
  // The place is -1 for somebody who is not among the sample people, which makes his share 0.
  const place = people(person.role.serverId).indexOf(person);
  // Place 0 has the full 850,000, place 8 about 370,000 (0.5 to the power of 1.2 is 0.435), and
  // from place 16 on the share is 0.
  const share = place < 0 ? 0 : Math.max(0, 1 - place / STRONG_PLACES) ** 1.2;
  const match = contender(person, BEST_POWER * share);
  // Only the matches of sample people are kept. Anybody else's is built anew at each call, so it
  // follows what he has become since.
  if (place >= 0) contenders.set(person, match);
  return match;
}

function rowOf(person: Player): messages.Opponent {
  const { id, sex, name } = person.role;
  const { clothes, weapon, wing, tattoo } = looksOf(person);
  // A look that is missing is sent as 0.
  const [worn, held, spread, inked] = [clothes, weapon, wing, tattoo].map((look) => Number(look ?? 0)) as [
    number,
    number,
    number,
    number,
  ];
  const show = [id, worn, held, spread, null, null, null, null, null, null, null, 0, inked] as const;
  // The power shown is that of the match, since this is what a challenger will face.
  return [id, sex, name, powerOf(asContender(person)), rankOf(person), show];
}

function timesOf(player: Player): messages.Times {
  const { coolDownEnd, used, bought, best } = recordOf(player);
  // With two bought and one used this tells 7 in total and 6 left.
  return [coolDownEnd, ATTEMPTS + bought, ATTEMPTS + bought - used, 0, best];
}

/** Five of those whose ranks are nearest, others than before where there are any. */
function offer(player: Player): void {
  const own = recordOf(player);
  // Ranks are compared by their ratio: seen from rank 100, ranks 50 and 200 are equally far away.
  const distance = (rank: number): number => Math.abs(Math.log(rank / rankOf(player)));
  const near = ranked(player.role.serverId)
    .filter(([person]) => person !== player)
    .sort(([, a], [, b]) => distance(a) - distance(b))
    .slice(0, NEAREST)
    .map(([{ id }]) => id);
  const known = new Set(own.offered);
  const fresh = near.filter((id) => !known.has(id));
  // If five of the eight nearest were offered before, the three others come first and two known
  // ones fill up the list.
  own.offered = [...fresh, ...near.filter((id) => known.has(id))].slice(0, OFFERED);
}

function opponentsOf(player: Player): messages.Opponent[] {
  const own = recordOf(player);
  const found = own.offered.flatMap((id) => personOf(id) ?? []);
  // A first visit finds an empty offer and gets one made here. So does a player some of whose
  // offered people can no longer be found.
  if (found.length < OFFERED) {
    offer(player);
    // The offer is read again because offer() has replaced the list. The player's own row goes
    // last.
    return [...own.offered.flatMap((id) => personOf(id) ?? []), player].map(rowOf);
  }
  return [...found, player].map(rowOf);
}

const tell = (player: Player): void => player.send(messages.arena, [timesOf(player), opponentsOf(player)]);
const tellTimes = (player: Player): void => player.send(messages.timesChanged, [timesOf(player)]);

answer(messages.askArena, tell);
keepsTold((player) => {
  if (isFunctionOpen(player, FUNCTION)) tell(player);
});

answer(messages.askLeaders, (player) => {
  const all = ranked(player.role.serverId);
  const [first] = all;
  // On a ladder without anybody no reply is sent.
  if (!first) return;
  const rows = all.slice(0, LEADERS).map(([person, rank]) => [rank, person.role.name] as const);
  player.send(messages.leaders, [rows, rowOf(first[0])]);
});

answer(messages.askDuels, (player) => player.send(messages.duels, [record(player).duels]));

answer(messages.askOthers, (player) => {
  // Payment comes first, so who can't pay keeps the opponents he has.
  const code = pay(player, [[BOUND_INGOT, priceOf(P.refreshPrice)]]) ? 0 : NO_BOUND_INGOTS;
  if (code === 0) {
    offer(player);
    player.send(messages.opponentsChanged, [opponentsOf(player)]);
  }
  player.send(messages.othersFound, [code]);
});

answer(messages.endCoolDown, (player) => {
  const own = recordOf(player);
  // A second that has begun is paid in full: 1200 ms left cost as much as two seconds.
  const seconds = Math.ceil((own.coolDownEnd - clock.now()) / 1000);
  // Once the time has run out nothing is charged.
  const isPaid = seconds <= 0 || pay(player, [[INGOT, seconds * priceOf(P.coolDownPrice)]]);
  if (isPaid) {
    own.coolDownEnd = 0;
    tellTimes(player);
  }
  player.send(messages.coolDownEnded, [isPaid ? 0 : NO_INGOTS]);
});

/**
 * A parameter that is not in the table makes the price 0.
 */
const priceOf = (parameter: number): number => BlendCfg.instance.getIntParam(parameter)?.[0] ?? 0;

// ---- the duel

const opponentIn = (player: Player, [id]: Entry["params"]): Player | undefined =>
  typeof id === "number" && record(player).offered.includes(id) ? personOf(id) : undefined;

function refusalOf(player: Player, { params }: Entry): number {
  // Going through timesOf renews the day's counts first, so yesterday's attempts don't refuse
  // anybody today.
  const [coolDownEnd, , left] = timesOf(player);
  if (!isFunctionOpen(player, FUNCTION)) return REFUSED;
  // The first reason that applies is the one told, so who has no attempts left hears that rather
  // than of the cool-down.
  if (left <= 0) return NOTHING_LEFT;
  if (coolDownEnd > clock.now()) return COOLING_DOWN;
  return opponentIn(player, params) ? 0 : HAVE_CHANGED;
}

function remember(player: Player, duel: messages.Duel): void {
  const own = record(player);
  // The newest duel stands last, and the oldest falls out once there are more than twenty.
  own.duels = [...own.duels, duel].slice(-KEPT_DUELS);
  player.send(messages.duelsChanged, [own.duels]);
}

/** The attempt counts, ranks change, and the player hears what it has brought him. */
function judge(player: Player, opponent: Player | undefined, hasWon: boolean, isQuick = false): Settlement {
  // Without an opponent nothing is judged: no attempt is used and no cool-down starts.
  if (!opponent) return { rewards: [] };
  const own = recordOf(player);
  // All three must be read before the exchange, as the messages and the bonus compare old ranks
  // with new ones.
  const [before, theirs, best] = [rankOf(player), rankOf(opponent), own.best];
  if (hasWon) exchange(player, opponent);
  const rank = rankOf(player);
  const row = ArenaCfg.instance.getCfgByRank(rank);
  // Only a rank better than any before brings a bonus. From best 40 to rank 31 at 0.5 a rank it is
  // 4, as 4.5 is rounded down.
  const bonus = rank < best ? Math.floor((best - rank) * (row?.bonus ?? 0)) : 0;
  // A lost duel also uses an attempt and starts the cool-down.
  Object.assign(own, { used: own.used + 1, best: Math.min(best, rank), coolDownEnd: clock.now() + COOL_DOWN_MS });
  const now = clock.now();
  remember(player, [0, opponent.role.name, false, hasWon, rank, before, now]);
  // Only opponents whose role is in the store remember the duel; sample people do not. Their side
  // is told with the result reversed.
  if (World.instance.store.roles.includes(opponent.role)) {
    remember(opponent, [0, player.role.name, true, !hasWon, rankOf(opponent), theirs, now]);
    if (hasWon) tell(opponent);
  }
  // This comes after the exchange, so that nearness is measured from the new rank, and before
  // tell, which sends the new offer.
  offer(player);
  tell(player);
  // `best` is still the value from before this duel.
  player.send(messages.duelJudged, [hasWon, 0, rank, best, isQuick, bonus]);
  const rewards = row ? (hasWon ? row.win : row.lose) : [];
  return { rewards: row && bonus > 0 ? [...rewards, [row.bonusItem, bonus]] : rewards };
}

/**
 * Whom each leader is fighting. The offer can be renewed while a duel runs, so its end can't look
 * the opponent up there again.
 */
const opponents = new WeakMap<Player, Player>();

copy([ARENA_SCENE], {
  ms: DUEL_MS,
  mayEnter: refusalOf,
  waves({ leader, params }) {
    const opponent = opponentIn(leader, params);
    if (opponent) opponents.set(leader, opponent);
    // One wave with a single fighter in it.
    return opponent ? [[asContender(opponent)]] : [];
  },
  won: (player) => judge(player, opponents.get(player), true),
  lost: (player) => judge(player, opponents.get(player), false),
});

doors.push((player, { mapId, params }) => {
  const opponent = mapId === ARENA_MAP && opponentIn(player, params);
  // Three times the power is enough: 300,000 against 100,000 wins at once. For anything less,
  // false leaves the challenge to be fought.
  if (!opponent || powerOf(player) < HOPELESS * powerOf(asContender(opponent))) return false;
  // No copy is played here to settle the rewards that judge returns, so they are given directly.
  give(player, judge(player, opponent, true, true).rewards, LISTED);
  return true;
});

sales.set(PRIVILEGE, [ARENA_MAP]);
timedCopies.set(ARENA_MAP, {
  row(player) {
    const [, total, left] = timesOf(player);
    return [ARENA_MAP, 1, 0, 0, 0, total, left, 0, 0, false, 0];
  },
  grant(player, count) {
    // Bought attempts raise both the total and what is left, and they lapse with the day.
    recordOf(player).bought += count;
    tellTimes(player);
  },
});

// ---- every evening

days(PAID_AT).onEnd(() => {
  for (const role of World.instance.store.roles) {
    const player = World.instance.take(role);
    const rank = rankOf(player);
    // A rank without a row in the table, or with an empty one, gets no letter.
    const rewards = ArenaCfg.instance.getCfgByRank(rank)?.day ?? [];
    if (rewards.length > 0) sendLetter(player, DAY_LETTER, [rank], rewards);
  }
});

veteran((player) => {
  const { serverId, account } = player.role;
  if (account === BACHELOR) {
    recordOf(player).coolDownEnd = clock.now() + COOL_DOWN_MS;
    return;
  }
  // A freshly filled ladder goes from rank 10 to 14, so 12 is free there.
  ranksOf(serverId)[player.id] = 12;
  const names = people(serverId).map(({ role }) => role.name);
  // Newest first, and each duel starts from the rank the one below it ended with: 40 to 27, then
  // down to 31, then up to 12.
  const past = [
    [false, true, 12, 31],
    [true, false, 31, 27],
    [true, true, 27, 27],
    [false, false, 27, 27],
    [false, true, 27, 40],
  ] as const;
  const duels = past.map(
    ([wasChallenged, hasWon, rank, before], i): messages.Duel => [
      0,
      names[9 + i] ?? "",
      wasChallenged,
      hasWon,
      rank,
      before,
      clock.now() - (i + 1) * 5_400_000,
    ],
  );
  // The duels lie 90 minutes apart and are turned round, because the record keeps the newest last.
  Object.assign(recordOf(player), { best: 9, used: 2, duels: duels.reverse() });
});
