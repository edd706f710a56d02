/*
 * Pairs the arena's message ids with the types of their bodies. The bodies are tuples read by
 * position all over the arena, so the order of the fields is what counts and the labels are only
 * for the reader. Inserting or moving a field shifts each destructuring and each index such as
 * row[4].
 */
import { int, none, reply, request, tuple } from "../../net/message";

/**
 * bestRank is at index 4, where the challenge dialog reads it to work out the bonus.
 */
export type Times = readonly [
  /** When the next duel can begin. */
  coolDownEnd: number,
  total: number,
  left: number,
  unused: number,
  bestRank: number,
];

/**
 * The seven nulls fill indexes 4 to 10, which puts dragon at 11 and tattoo at 12; whoever
 * destructures it must skip as many.
 */
export type Show = readonly [
  actorId: number,
  clothes: number,
  weapon: number,
  wing: number,
  ...unused: readonly [null, null, null, null, null, null, null],
  dragon: number,
  tattoo: number,
];

export type Opponent = readonly [id: number, sex: number, name: string, fight: number, rank: number, show: Show];
export type Leader = readonly [rank: number, name: string];

/**
 * A smaller rank is better: a rankBefore of 20 and a rank of 12 are a rise by 8.
 */
export type Duel = readonly [
  unused: number,
  name: string,
  /** By the other one. */
  wasChallenged: boolean,
  hasWon: boolean,
  rank: number,
  rankBefore: number,
  time: number,
];

/**
 * A rank below bestRank is a new best, since bestRank still holds the old one.
 */
export type Judgement = readonly [
  hasWon: boolean,
  unused: number,
  rank: number,
  /** Before the duel. */
  bestRank: number,
  /** The opponent was so weak that nobody had to fight. */
  isQuick: boolean,
  bonus: number,
];

export const askArena = request(2103062, none);
export const arena = reply<readonly [times: Times, opponents: readonly Opponent[]]>(16783329);
export const askLeaders = request(7340932, none);
/**
 * Only the first comes with a full Opponent row; the others have no looks to dress a figure with.
 */
export const leaders = reply<readonly [ranks: readonly Leader[], first: Opponent]>(16783326);
export const askDuels = request(7340933, none);
export const duels = reply<readonly [duels: readonly Duel[]]>(16783327);
export const duelsChanged = reply<readonly [duels: readonly Duel[]]>(16783328);
export const timesChanged = reply<readonly [times: Times]>(16783330);
export const opponentsChanged = reply<readonly [opponents: readonly Opponent[]]>(16783331);
export const askOthers = request(2103063, none);
export const othersFound = reply<readonly [code: number]>(16783332);
export const endCoolDown = request(2103064, tuple(int, int));
export const coolDownEnded = reply<readonly [code: number]>(16783333);
export const duelJudged = reply<Judgement>(16777366);
