import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { DataCfg } from "../../src/modules/config/DataCfg";
import * as messages from "../../src/modules/jiazuGame/messages";
import { FINAL, FIRST_FINAL, LEAGUE, LEAGUE_SCENE, NO_LEAGUE, P } from "../../src/modules/jiazuGame/params";
import { type MatchTimes, timeOfWeek, timesOf, weekSchedule } from "../../src/modules/jiazuGame/schedule";
import { pairsIn } from "../../src/utils/collections/pairs";
import { clock } from "../game/clock";
import { eachSecond, keepsTold } from "../game/keepsTold";
import type { Player } from "../game/Player";
import { personOf } from "../game/people";
import { NOT_OPEN, REFUSED, TOO_POOR } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { World, worldPart } from "../game/World";
import { spend } from "./bag";
import { isFunctionOpen } from "./functions";
import { type Guild, guildOf, guildPower, guilds, services } from "./guilds";
import { sendMail } from "./mail";
import { timedScene } from "./timedScenes";

type Items = readonly (readonly [itemId: number, count: number])[];
const { Result } = messages;
const [NOT_NOW, NO_GUESSES, BOTH_SIDES] = [43290, 43291, 43292];
const [ENTRANTS, FINALISTS, MONDAY] = [12, 8, 1];
const [WON_POINTS, LEAST_SCORE, SCORE_SPAN] = [100, 150, 300];

/** A guild in a pairing, as it was when the match was drawn: it may be gone when somebody looks at it. */
interface Team {
  readonly id: string;
  readonly name: string;
  readonly serverId: number;
  readonly flag: Guild["flag"];
  votes: number;
  score: number;
  result: number;
}
interface Pairing {
  readonly id: number;
  readonly teams: Team[];
}

interface League {
  /** When its week began. */
  week: number;
  /** The running or next match. */
  number: number;
  /** In the order of their strength. */
  entrants: string[];
  points: Record<string, number>;
  matches: Record<number, Pairing[]>;
  /** Who has guessed on whom in this match: by guild, then by player. */
  guesses: Record<string, Record<number, number>>;
}

const kept = worldPart(
  "guildLeague",
  (): League => ({
    week: 0,
    number: 0,
    entrants: [],
    points: {},
    matches: {},
    guesses: {},
  }),
);
const param = (id: number): readonly number[] => BlendCfg.instance.getIntParam(id) ?? [];

// ---- the course of a week

export function matchTimes(number: number, now = clock.now()): MatchTimes | null {
  const entry = weekSchedule()[number];
  return entry ? timesOf(entry, now) : null;
}

const teamOf = ({ id, name, serverId, flag }: Guild): Team => ({
  id,
  name,
  serverId,
  flag,
  votes: 0,
  score: 0,
  result: Result.open,
});

/** Everybody meets somebody else each time: one stays, all others move on by a place. */
function draw(ids: readonly string[], round: number): (readonly string[])[] {
  const [first = "", ...others] = ids.length % 2 === 0 ? ids : [...ids, ""];
  const turned = others.map((_, i) => others[(i + round) % others.length] ?? "");
  const all = [first, ...turned];
  return Array.from({ length: all.length / 2 }, (_, i) => [all[i] ?? "", all[all.length - 1 - i] ?? ""]);
}

/** The best meets the last, the second the one before. */
const crossed = (ids: readonly string[]): (readonly string[])[] =>
  Array.from({ length: Math.ceil(ids.length / 2) }, (_, i) => [ids[i] ?? "", ids[ids.length - 1 - i] ?? ""]);

function entrantsOf(league: League): (readonly string[])[] {
  const { number, entrants, points } = league;
  if (number < FIRST_FINAL) return draw(entrants, number);
  if (number === FIRST_FINAL) {
    const ranked = [...entrants].sort((a, b) => (points[b] ?? 0) - (points[a] ?? 0));
    return crossed(ranked.slice(0, FINALISTS));
  }
  const winners = (league.matches[number - 1] ?? []).flatMap(({ teams }) =>
    teams.filter(({ result }) => result === Result.won).map(({ id }) => id),
  );
  return winners.flatMap((id, i) => (i % 2 === 0 ? [[id, winners[i + 1] ?? ""]] : []));
}

function prepare(league: League): void {
  league.guesses = {};
  league.matches[league.number] = entrantsOf(league).map((ids, i) => ({
    id: i + 1,
    teams: [...new Set(ids)].flatMap((id) => {
      const guild = guilds.get(id);
      return guild ? [teamOf(guild)] : [];
    }),
  }));
}

/** The league of this week; what is left of the last one is decided first. */
function current(): League {
  const league = kept();
  if (isSettling) return league;
  const { week: lastWeek, number: lastNumber } = league;
  const now = clock.now();
  const week = timeOfWeek(now, MONDAY);
  if (league.week !== week) {
    if (league.week > 0) while (league.number <= FINAL) settle(league);
    const strongest = guilds
      .everywhere()
      .map((guild) => ({ id: guild.id, power: guildPower(guild) }))
      .sort((a, b) => b.power - a.power)
      .slice(0, ENTRANTS);
    const isHeld = strongest.length >= 2;
    Object.assign(league, { week, number: isHeld ? 0 : NO_LEAGUE, points: {}, matches: {}, guesses: {} });
    league.entrants = strongest.map(({ id }) => id);
    if (isHeld) prepare(league);
    World.instance.store.changed();
  }
  for (let times = matchTimes(league.number); times && now >= times.closes; times = matchTimes(league.number)) {
    settle(league);
  }
  // Only when all is decided: whoever is told asks for the league again.
  if (league.week !== lastWeek || league.number !== lastNumber) tellAll();
  return league;
}

function tellAll(): void {
  for (const player of World.instance.online) if (isFunctionOpen(player, LEAGUE)) tellLeague(player);
}

/** Matches that were fought by players. */
export const fought = new Map<
  string,
  { readonly scores: ReadonlyMap<string, number>; readonly fighters: ReadonlySet<number> }
>();

/** A number from 0 to 1 that stays the same for a guild in a match. */
function luckOf(league: League, { id }: Team): number {
  let seed = league.week / 1000 + league.number * 7919 + Number(id) * 104_729;
  seed = (seed ^ (seed >>> 13)) * 1_274_126_177;
  return ((seed ^ (seed >>> 16)) >>> 0) / 2 ** 32;
}

/** Battles that still go on tell how they stand. */
export const beforeSettling: (() => void)[] = [];
let isSettling = false;

function settle(league: League): void {
  const { number } = league;
  isSettling = true;
  for (const run of beforeSettling) run();
  for (const pairing of league.matches[number] ?? []) decide(league, pairing);
  payGuesses(league);
  if (number >= FIRST_FINAL) payPlaces(league);
  fought.clear();
  league.number++;
  if (league.number <= FINAL) prepare(league);
  isSettling = false;
  World.instance.store.changed();
}

function decide(league: League, { id, teams }: Pairing): void {
  const battle = fought.get(`${league.number} ${id}`);
  const powers = teams.map((team) => {
    const guild = guilds.get(team.id);
    return (guild ? guildPower(guild) : 0) * (0.7 + 0.6 * luckOf(league, team));
  });
  const all = Math.max(
    1,
    powers.reduce((sum, power) => sum + power, 0),
  );
  for (const [i, team] of teams.entries()) {
    const share = (powers[i] ?? 0) / all;
    team.score = battle ? (battle.scores.get(team.id) ?? 0) : Math.round(LEAST_SCORE + SCORE_SPAN * share);
  }
  const best = [...teams].sort((a, b) => b.score - a.score)[0];
  for (const team of teams) {
    team.result = team === best ? Result.won : Result.lost;
    league.points[team.id] = (league.points[team.id] ?? 0) + team.score + (team === best ? WON_POINTS : 0);
  }
  const rewards = pairsIn(param(P.scoreRewards)) as Items;
  for (const fighter of battle?.fighters ?? []) {
    const person = personOf(fighter);
    const isWon = person !== undefined && guildOf(person)?.id === best?.id;
    if (person) sendMail(person, "帮会联赛", isWon ? "贵帮旗开得胜，特赠奖励！" : "虽败犹荣，特赠奖励！", rewards);
  }
}

const playersOf = (guildId: string): Player[] => {
  const guild = guilds.get(guildId);
  return guild ? guilds.membersOf(guild).filter(({ role }) => role.account !== "") : [];
};

/** Who falls out of the finals, and who wins them, is paid for his place. */
function payPlaces(league: League): void {
  const { number } = league;
  const lost = 2 ** (FINAL - number + 1);
  for (const { id, result } of (league.matches[number] ?? []).flatMap(({ teams }) => teams)) {
    const isLast = number === FINAL;
    const place = result === Result.lost ? lost : isLast ? 1 : 0;
    const reward = DataCfg.getCfgById("family_battle_rank", place)?.reward;
    if (!reward) continue;
    const name = { 1: "冠军", 2: "亚军", 4: "四强", 8: "八强" }[place];
    for (const member of playersOf(id)) sendMail(member, "帮会联赛决赛圈", `贵帮荣获${name}，特赠奖励！`, reward);
  }
}

function payGuesses(league: League): void {
  const [item = 0, count = 0] = param(P.guessReward);
  const winners = (league.matches[league.number] ?? []).flatMap(({ teams }) =>
    teams.filter(({ result }) => result === Result.won),
  );
  for (const { id, name } of winners) {
    for (const [playerId, times] of Object.entries(league.guesses[id] ?? {})) {
      const person = personOf(Number(playerId));
      if (person) sendMail(person, "联赛竞猜", `您支持的${name}获胜，特赠奖励！`, [[item, count * times]]);
    }
  }
}

/** The first league begins when somebody asks for it. */
eachSecond.push(() => {
  if (kept().week > 0) current();
});

/** The earlier of both matches of an evening that is still to come or runs. */
timedScene(LEAGUE_SCENE, {
  awaits: true,
  hours(now) {
    const all = [0, 7].flatMap((later) => weekSchedule().map((entry) => timesOf(entry, now + later * 86_400_000)));
    const next = all.find(({ closes }) => closes > now);
    return next ? [next.opens, next.closes] : [Number.POSITIVE_INFINITY, Number.POSITIVE_INFINITY];
  },
});

// ---- who fights now

export interface Match {
  readonly number: number;
  readonly id: number;
  readonly guildIds: readonly string[];
  readonly times: MatchTimes;
}

/** The match of a player's guild, if it is held now. */
export function matchOf(player: Player): Match | null {
  const { number, matches } = current();
  const times = matchTimes(number);
  const own = guildOf(player)?.id;
  const now = clock.now();
  if (!times || !own || now < times.opens || now >= times.closes) return null;
  const pairing = matches[number]?.find(({ teams }) => teams.some(({ id }) => id === own));
  return pairing ? { number, id: pairing.id, guildIds: pairing.teams.map(({ id }) => id), times } : null;
}

// ---- what is told

const teamRow = ({ id, name, flag, votes, score, result, serverId }: Team): messages.Team => [
  id,
  name,
  ...flag,
  votes,
  score,
  result,
  serverId,
];
const rowsOf = (pairings: readonly Pairing[] = []): messages.Pairing[] =>
  pairings.map(({ id, teams }) => [id, teams.map(teamRow)]);

function tellLeague(player: Player): void {
  const { number, matches, guesses } = current();
  const own = Object.entries(guesses).flatMap(([id, by]) => (by[player.id] ? [[id, by[player.id] ?? 0] as const] : []));
  player.send(messages.league, [number, rowsOf(matches[number]), own]);
}

answer(messages.askLeague, tellLeague);
keepsTold((player) => {
  if (isFunctionOpen(player, LEAGUE)) tellLeague(player);
});

answer(messages.askLog, (player, [number]) => {
  const { matches, number: running } = current();
  const wanted = number === FINAL ? [FIRST_FINAL, FIRST_FINAL + 1, FINAL] : [number];
  player.send(messages.log, [
    wanted.filter((each) => each < running).map((each) => [each, rowsOf(matches[each])] as const),
  ]);
});

answer(messages.askScores, (player) => {
  const { entrants, points } = current();
  const rows = entrants.flatMap((id): messages.ScoreRow[] => {
    const guild = guilds.get(id);
    return guild ? [[id, guild.name, guild.serverId, points[id] ?? 0]] : [];
  });
  player.send(messages.scores, [rows.sort(([, , , a], [, , , b]) => b - a)]);
});

// ---- guesses

function guess(player: Player, guildId: string, count: number): number {
  const { number, matches, guesses } = current();
  const times = matchTimes(number);
  const now = clock.now();
  if (!isFunctionOpen(player, LEAGUE)) return NOT_OPEN;
  if (!times || now < times.guessesFrom || now > times.begins) return NOT_NOW;
  const pairing = matches[number]?.find(({ teams }) => teams.some(({ id }) => id === guildId));
  const team = pairing?.teams.find(({ id }) => id === guildId);
  if (!pairing || !team || count !== 1) return REFUSED;
  if (pairing.teams.some((other) => other !== team && guesses[other.id]?.[player.id])) return BOTH_SIDES;
  const used = Object.values(guesses).reduce((sum, by) => sum + (by[player.id] ?? 0), 0);
  if (used >= (param(P.guesses)[0] ?? 0)) return NO_GUESSES;
  const [item = 0, price = 0] = param(P.guessCost);
  if (!spend(player, [[item, price]])) return TOO_POOR;
  const by = (guesses[guildId] ??= {});
  by[player.id] = (by[player.id] ?? 0) + 1;
  team.votes++;
  World.instance.store.changed();
  return 0;
}

answer(messages.guess, (player, [guildId, count]) => {
  const code = guess(player, guildId, count);
  player.send(messages.guessed, [code]);
  if (code === 0) tellLeague(player);
});

/** He has supported his own guild, or the first where it doesn't fight. */
veteran((player) => {
  const { number, matches, guesses } = current();
  const teams = matches[number]?.flatMap((pairing) => pairing.teams) ?? [];
  const team = teams.find(({ id }) => id === guildOf(player)?.id) ?? teams[0];
  if (!team || !guildOf(player)) return;
  guesses[team.id] = { ...guesses[team.id], [player.id]: 1 };
  team.votes++;
});

/** While its match runs nobody leaves a guild. */
const isFighting = ({ id }: Guild): boolean => {
  const { number, matches, week } = kept();
  const times = week > 0 ? matchTimes(number) : null;
  const now = clock.now();
  const isOn = !!times && now >= times.opens && now < times.closes;
  return isOn && (matches[number]?.some(({ teams }) => teams.some((team) => team.id === id)) ?? false);
};
services.isBusy = isFighting;
