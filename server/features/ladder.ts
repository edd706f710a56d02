/*
 * Runs the ladder, where a player is matched with an opponent of similar power and climbs by a
 * score that rises even on a loss. A search leads through two timers into the copy, whose
 * settlement updates the record, sends promotion letters and tells the player. The record renews
 * itself by day and by season whenever it is read through recordOf. When a day or season ends,
 * letters bring the rewards for grade and place, and the daily awards left unclaimed are sent
 * after the players.
 */
import { ladderBrings } from "../../content/rows/ladder";
import type { RowOf } from "../../content/table";
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { TiantiAwardsCfg, TiantiCfg } from "../../src/modules/config/TiantiCfg";
import * as messages from "../../src/modules/ladder/messages";
import { LADDER, LADDER_MAP, LADDER_SCENE, P, PRIVILEGE } from "../../src/modules/ladder/places";
import { showRow } from "../game/card";
import { clock } from "../game/clock";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { people } from "../game/people";
import { days, Period, renew } from "../game/periods";
import { NO_ROOM, NOT_OPEN, NOTHING_LEFT, REFUSED } from "../game/refusals";
import { answer, onEntry } from "../game/requests";
import { BACHELOR, veteran } from "../game/veteran";
import { World } from "../game/World";
import { servers } from "../servers";
import { countOf, give, hasRoom, spend } from "./bag";
import { contender, powerOf } from "./contenders";
import { copy, type Settlement } from "./copies";
import { timedCopies } from "./copyTimes";
import { isFunctionOpen } from "./functions";
import { LISTED, TOLD } from "./gains";
import { sendLetter } from "./mail";
import { rankings } from "./rankedBy";
import { go, isOnField } from "./scene";
import { ALL_SERVERS, type Standing, standingsOf } from "./standings";
import { eachHalfHour, isOpen, timedScene } from "./timedScenes";
import { sendUnclaimed } from "./unclaimed";
import { sales } from "./vip";

const MINUTE = 60_000;
const FIGHT_MS = 120_000;
const OPEN_MS = 25 * MINUTE;
const ATTEMPTS = 5;
const [FOR_WIN, FOR_LOSS] = [30, 5];
const [SEARCH_MS, MEET_MS] = [2400, 2000];
/** One of those who are nearest in power. */
const CHOICE = 4;
/** What they have of the player's power. */
const MATCH = [0.7, 1] as const;
const KEPT_FIGHTS = 20;
const FINALISTS = 4;
const RANKING = 129;
const SEASON_DAYS = 14;
const [SEASON_LETTER, PROMOTION_LETTER, DAY_LETTER] = [2002, 2003, 2006];
const ELSEWHERE = 17113;

// ---- seasons

/** The first of all began on a Monday. */
const seasonAt = (number: number): number => new Date(2026, 0, 5 + SEASON_DAYS * number).getTime();
/**
 * On 3 June 2026, 149 days after the first season began, this gives floor(149 / 14) = 10. That
 * season runs from 25 May to 8 June, and players see it as number 11.
 */
const numberAt = (time: number): number => Math.floor((time - seasonAt(0)) / (SEASON_DAYS * 24 * 60 * MINUTE));
const seasons = new Period("ladderSeason", (time) => [seasonAt(numberAt(time)), seasonAt(numberAt(time) + 1)]);

/**
 * Score, highest, fights, wins and before belong to the season; joins, used, bought and claimed
 * belong to the day. Best and log are in neither list of resets and so outlast both.
 */
const record = rolePart("ladder", () => ({
  /** The highest grade of this season, and of all. */
  highest: 1,
  best: 1,
  season: "",
  score: 0,
  fights: 0,
  wins: 0,
  day: "",
  joins: 0,
  used: 0,
  bought: 0,
  before: 0,
  claimed: [] as number[],
  log: [] as messages.Fight[],
}));

function recordOf(player: Pick<Player, "role">): ReturnType<typeof record> {
  // Counters should be read through here, because a record taken directly may still hold the
  // numbers of an earlier day or season.
  const own = record(player);
  renew(own, "season", seasons, { score: 0, highest: 1, fights: 0, wins: 0, before: 0 });
  return renew(own, "day", days(), { joins: 0, used: 0, bought: 0, claimed: [] });
}

const gradeAt = (score: number): number => TiantiCfg.instance.gradeAt(score);

// ---- what a player is told

const freeLeft = (player: Player): number => Math.max(0, ATTEMPTS + recordOf(player).bought - recordOf(player).used);

function tell(player: Player): void {
  const { score, best, fights, wins, joins, claimed, bought, before } = recordOf(player);
  const awards = TiantiAwardsCfg.instance.rows.flatMap(({ id, joins: needed }) => {
    // Rows that ask for no fights cannot be claimed by taking part, so they are not listed.
    if (needed === 0) return [];
    const state = claimed.includes(id) ? "claimed" : joins >= needed ? "ready" : "open";
    return [[id, messages.AwardState[state]] as const];
  });
  player.send(messages.ladder, [
    [gradeAt(score), score, best, freeLeft(player)],
    ATTEMPTS + bought,
    [fights, wins, joins],
    awards,
    [gradeAt(before), before],
    [numberAt(seasons.begin) + 1, seasons.begin],
  ]);
}

answer(messages.askLadder, tell);
keepsTold((player) => {
  if (isFunctionOpen(player, LADDER)) tell(player);
});

type Joined = Pick<ReturnType<typeof record>, "joins" | "claimed">;
const isReady = ({ joins, claimed }: Joined, { id, joins: needed }: RowOf<"tianti_award">): boolean =>
  needed > 0 && joins >= needed && !claimed.includes(id);

answer(messages.claimAward, (player, [id]) => {
  const own = recordOf(player);
  const row = TiantiAwardsCfg.instance.rows.find((award) => award.id === id);
  // An unknown id, too few fights and an award already claimed all give the same refusal. A full
  // bag leaves the award claimable.
  const code = !row || !isReady(own, row) ? REFUSED : hasRoom(player, row.joinRewards) ? 0 : NO_ROOM;
  if (row && code === 0) {
    own.claimed.push(id);
    give(player, row.joinRewards, TOLD);
  }
  player.send(messages.awardClaimed, [code]);
  if (code === 0) tell(player);
});

// ---- the ranking over all servers

/** Sample people climb with the season; the strong ones of a server stand highest. */
function scoreOf(player: Player): number {
  if (player.role.account !== "") return recordOf(player).score;
  // The share of the season gone by lifts the factor from 0.25 to 1. The first of a server whose
  // number divides by 5 has 475 points at the start, 1188 halfway and 1900 at the end.
  const passed = (clock.now() - seasons.begin) / (seasons.end - seasons.begin);
  const place = people(player.role.serverId).indexOf(player);
  return Math.max(0, Math.round((1900 - 62 * place - 17 * (player.role.serverId % 5)) * (0.25 + 0.75 * passed)));
}
rankings.set(RANKING, scoreOf);

const standings = (): readonly Standing[] => standingsOf(RANKING, ALL_SERVERS);
const placeOf = (player: Player): number => standings().find(({ person }) => person.id === player.id)?.place ?? 0;
const serverName = (id: number): string => servers.find(({ server_id }) => server_id === id)?.name ?? "";

answer(messages.askRanking, (player) => {
  const all = standings();
  const [most = 50] = BlendCfg.instance.getIntParam(P.places) ?? [];
  const shown = all.filter(({ person }, i) => i < most || person.id === player.id).slice(0, most);
  const rows = shown.map(({ person, value, place }): messages.Ranked => {
    const { id, name, serverId } = person.role;
    return [[id, name, place, serverName(serverId)], value, gradeAt(value)];
  });
  player.send(messages.ranking, [rows, all[0] ? showRow(all[0].person) : null]);
});

answer(messages.askLog, (player) => player.send(messages.log, [record(player).log]));

/** The strongest of each server. */
answer(messages.askFinal, (player) => {
  // Takes the first of each server in the order of the server list, not by score. Servers without
  // standings drop out, and the places they leave are filled with null so that four cards are
  // sent.
  const best = ALL_SERVERS.flatMap((id) => standingsOf(RANKING, [id])[0] ?? []).slice(0, FINALISTS);
  const cards = Array.from({ length: FINALISTS }, (_, i) => {
    const { person } = best[i] ?? {};
    return person ? ([0, 0, showRow(person)] as const) : null;
  });
  const { zone = 1 } = servers.find(({ server_id }) => server_id === player.role.serverId) ?? {};
  player.send(messages.final, [cards, zone]);
});

// ---- the search for an opponent

interface Match {
  readonly opponent: Player;
  readonly stop: () => void;
}
/** Whom somebody is about to meet; the way there is open to nobody else. */
const matches = new Map<number, Match>();

const ticket = (): number => BlendCfg.instance.getIntParam(P.ticket)?.[0] ?? 0;

/**
 * The first reason that applies is the one reported. Tickets are merely counted here; the attempt
 * is paid when the fight is judged.
 */
function refusalOf(player: Player): number {
  if (!isFunctionOpen(player, LADDER)) return REFUSED;
  if (!isOpen(LADDER_SCENE)) return NOT_OPEN;
  if (freeLeft(player) <= 0 && countOf(player, ticket()) <= 0) return NOTHING_LEFT;
  return isOnField(player) ? 0 : ELSEWHERE;
}

/** Somebody of any server who is about as strong, and a match at least. */
function opponentOf(player: Player): Player | undefined {
  const power = Math.max(1, powerOf(player));
  // The logarithm makes half the power as far away as double the power. The lower bounds of 1 keep
  // a power of 0 from breaking the division and the logarithm.
  const distance = (person: Player): number => Math.abs(Math.log(Math.max(1, powerOf(person)) / power));
  const all = standings().flatMap(({ person }) =>
    person.id === player.id ? [] : [[person, distance(person)] as const],
  );
  // One of the four nearest is drawn at random. With nobody else in the standings there is no
  // opponent, and the search is refused.
  const near = all.sort(([, a], [, b]) => a - b).slice(0, CHOICE);
  const [opponent] = near[Math.floor(Math.random() * near.length)] ?? [];
  const [least, most] = MATCH;
  // For a power of 10,000 the opponent is given between 7,000 and 10,000, whatever his own is.
  return opponent && contender(opponent, power * (least + (most - least) * Math.random()));
}

/**
 * Stops the timer as well as dropping the entry; otherwise a cancelled search would still go on to
 * its next step.
 */
function forget(player: Player): void {
  matches.get(player.id)?.stop();
  matches.delete(player.id);
}

answer(messages.search, (player) => {
  // A search already under way is left alone and gets no second answer.
  if (matches.has(player.id)) return;
  const opponent = opponentOf(player);
  const code = refusalOf(player) || (opponent ? 0 : REFUSED);
  player.send(messages.searchAnswered, [code]);
  if (code !== 0 || !opponent) return;
  const meet = (): void => {
    // The player may have gone offline or elsewhere during the wait. Then the match is dropped, as
    // it would both block the next search and keep the way into the copy open.
    if (player.session && isOnField(player)) {
      go(player, { mapId: LADDER_MAP, level: 1, params: [], cell: { x: 0, y: 0 } });
    } else {
      forget(player);
      player.send(messages.searchState, [messages.Search.stopped, null]);
    }
  };
  const found = (): void => {
    player.send(messages.searchState, [messages.Search.found, showRow(opponent)]);
    // The entry is replaced because stopping must now cancel the second timer, not the first,
    // which has already fired.
    matches.set(player.id, { opponent, stop: clock.after(MEET_MS, meet) });
  };
  matches.set(player.id, { opponent, stop: clock.after(SEARCH_MS, found) });
  player.send(messages.searchState, [messages.Search.searching, null]);
});

answer(messages.stopSearch, (player) => {
  if (!isOnField(player)) return;
  forget(player);
  player.send(messages.searchState, [messages.Search.stopped, null]);
});

// An entry left from before would make every new search return without an answer.
onEntry(forget);

// ---- the fight

timedScene(LADDER_SCENE, { hours: eachHalfHour(0, OPEN_MS) });

/**
 * Keeps the opponent until the fight is judged, since the match itself is deleted when the copy
 * sets up its wave.
 */
const opponents = new WeakMap<Player, Player>();

/** The attempt counts, and the score never falls. */
function judge(player: Player, hasWon: boolean): Settlement {
  const own = recordOf(player);
  // Free attempts go first, and a ticket is spent only when none is left.
  if (freeLeft(player) > 0) own.used++;
  else spend(player, [[ticket(), 1]]);
  // Place and score are noted before the score changes: the log needs the old place to see a move,
  // and the player is shown both scores.
  const placeBefore = placeOf(player);
  own.before = own.score;
  own.score += hasWon ? FOR_WIN : FOR_LOSS;
  own.fights++;
  own.joins++;
  if (hasWon) own.wins++;
  const grade = gradeAt(own.score);
  // Sends one letter for each grade passed, so going from 1 to 3 brings those of 2 and 3. As
  // highest does not go down within a season, no grade is rewarded twice in it.
  for (; own.highest < grade; own.highest++) {
    const { name = "", promotion = [] } = TiantiCfg.instance.getCfgById(own.highest + 1) ?? {};
    sendLetter(player, PROMOTION_LETTER, [name], promotion);
  }
  own.best = Math.max(own.best, own.highest);
  const place = placeOf(player);
  const name = opponents.get(player)?.role.name ?? "";
  // The place is logged as 0 when the fight has not moved the player.
  const fight = [name, hasWon ? 1 : 0, clock.now(), place === placeBefore ? 0 : place] as const;
  own.log = [fight, ...own.log].slice(0, KEPT_FIGHTS);
  tell(player);
  return { rewards: ladderBrings.fight(hasWon) };
}

copy([LADDER_SCENE], {
  ms: FIGHT_MS,
  // A match is the permit to enter, so the map cannot be entered without a search.
  mayEnter: (player) => (matches.has(player.id) ? 0 : REFUSED),
  waves({ leader }) {
    const { opponent } = matches.get(leader.id) ?? {};
    // Used up here, so one search allows one fight and the player can search again afterwards.
    matches.delete(leader.id);
    if (opponent) opponents.set(leader, opponent);
    return opponent ? [[opponent]] : [];
  },
  won: (player) => judge(player, true),
  lost: (player) => judge(player, false),
});

sales.set(PRIVILEGE, [LADDER_MAP]);
timedCopies.set(LADDER_MAP, {
  row: (player) => [LADDER_MAP, 1, 0, 0, 0, ATTEMPTS + recordOf(player).bought, freeLeft(player), 0, 0, false, 0],
  grant(player, count) {
    // Bought attempts last for the day, since recordOf clears them with the other daily counts.
    recordOf(player).bought += count;
    tell(player);
  },
});

// ---- what days and seasons bring

days().onEnd(() => {
  for (const role of World.instance.store.roles) {
    // Read without renewing, because that could clear the very joins and claims to be paid for.
    const own = record({ role });
    // Skips those who have not fought, and counts left over from an earlier day, which must not be
    // paid again.
    if (own.joins === 0 || own.day !== days().name) continue;
    const { name = "", daily = [] } = TiantiCfg.instance.getCfgById(gradeAt(own.score)) ?? {};
    const player = World.instance.take(role);
    sendLetter(player, DAY_LETTER, [name], daily);
    // The letter above pays for the grade; these are the awards for taking part that were reached
    // but not collected.
    const ready = TiantiAwardsCfg.instance.rows.filter((row) => isReady(own, row));
    sendUnclaimed(
      player,
      "天梯参与奖励",
      ready.flatMap(({ joinRewards }) => joinRewards),
    );
  }
});

seasons.onEnd(() => {
  for (const { person, place } of standings()) {
    // The standings span all servers, but letters go only to roles kept in this world's store.
    const isPlayer = World.instance.store.roles.includes(person.role);
    const row = TiantiAwardsCfg.instance.rows.find(({ range: [from = 0, to = 0] }) => from <= place && place <= to);
    if (isPlayer && row) sendLetter(person, SEASON_LETTER, [place], row.rankRewards);
  }
});

veteran((player) => {
  const own = recordOf(player);
  if (player.role.account === BACHELOR) return;
  const names = people(player.role.serverId).map(({ role }) => role.name);
  const past = [1, 0, 1, 1, 0] as const;
  // Forty points above the threshold of grade 10. With highest set to 11 below, the next fight
  // sends no letters for grades up to that one.
  const score = (TiantiCfg.instance.getCfgById(10)?.score ?? 0) + 40;
  Object.assign(own, {
    score,
    before: score - FOR_WIN,
    highest: 11,
    best: 11,
    fights: 12,
    wins: 9,
    joins: 5,
    used: 3,
    claimed: [11],
  });
  // Five made-up fights, newest first and an hour apart. Wins carry a place from 40 on, and losses
  // carry 0, as for an unchanged place.
  own.log = past.map((hasWon, i) => [
    names[i + 6] ?? "",
    hasWon,
    clock.now() - (i + 1) * 3_600_000,
    hasWon ? 40 + i : 0,
  ]);
  give(player, [[ticket(), 2]], LISTED);
});
