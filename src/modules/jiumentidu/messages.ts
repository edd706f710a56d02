/*
 * Defines what client and server send each other for the contest and for the meeting after it.
 * Most requests carry no data; rob sends a single integer. Replies are tuples read by position, so
 * the null slots must stay: dropping one would shift the fields behind it. The numbers given to
 * request and reply tell the messages apart and have to agree with the server.
 */
import type { ShowRecord } from "../../game/scene/messages";
import { int, none, reply, request, tuple } from "../../net/message";

/**
 * Pairs of item and amount: [[7, 2]] is two of item 7.
 */
type Items = readonly (readonly [itemId: number, count: number])[];
type Code = readonly [code: number];

/**
 * The as const keeps the literal values; without it Phase would widen to number and no longer rule
 * out other values.
 */
export const [OFF_SEASON, BOSS, BREAK, DUEL] = [0, 1, 2, 3] as const;
export type Phase = typeof OFF_SEASON | typeof BOSS | typeof BREAK | typeof DUEL;

/** Somebody in the contest, whether he leads it, is the governor, or challenges him. */
export type Contestant = readonly [
  id: number,
  unused1: null,
  name: string,
  unused3: null,
  rank: number,
  unused5: null,
  damage: number,
  show: ShowRecord,
  wins: number,
  days: number,
  ready: number,
];

// ---- the contest

export type Contest = readonly [
  term: number,
  phase: Phase,
  ranks: readonly Contestant[],
  governor: Contestant | null,
  challenger: Contestant | null,
  crossType: number,
];
/**
 * Answered by contest, which brings phase, ranks and both opponents in one message; governor and
 * challenger may each be null.
 */
export const askContest = request(2139072, none);
export const contest = reply<Contest>(16819136);
export const getReady = request(2139073, none);
export const gotReady = reply<Code>(16819137);
export const worship = request(2139074, none);
export const worshipped = reply<Code>(16819138);
/** The player is awaited on the stage. */
export const duelBegins = reply<readonly []>(16819145);
export const bossResult = reply<readonly [rank: number, damage: number, rewards: Items]>(16819146);

// ---- the meeting

export const askWaits = request(2139075, none);
export const waits = reply<readonly [robbery: number, boss: number]>(16819139);
/** Of the player's own fights; an empty name is the boss. */
export type OwnLog = readonly [name: string, points: number, isAttacked: number];
export const askOwnLog = request(2139076, none);
export const ownLog = reply<readonly [rows: readonly OwnLog[]]>(16819140);
export type Report = readonly [attacker: string, defender: string, points: number];
export const askReport = request(2139077, none);
export const report = reply<readonly [rows: readonly Report[]]>(16819141);
/**
 * Differs from Contestant after the rank: points stand at index 5 here, while damage stands at
 * index 6 there, so code for one cannot read the other.
 */
export type MeetingRank = readonly [
  id: number,
  unused1: null,
  name: string,
  unused3: null,
  rank: number,
  points: number,
  unused6: null,
  unused7: null,
  unused8: null,
  /** Nobody can rob him until then. */
  safeUntil: number,
  serverId: number,
  guildId: string,
];
export const askRanks = request(2139078, none);
export const ranks = reply<readonly [rows: readonly MeetingRank[]]>(16819142);
export const askCrossRanks = request(2139079, none);
export const crossRanks = reply<readonly [rows: readonly MeetingRank[]]>(16819143);
export const rob = request(2139080, tuple(int));
/**
 * Either look can be null, so check before reading one; PlayerAvatarItem takes null and hides
 * itself.
 */
export const robbery = reply<readonly [code: number, own: ShowRecord | null, other: ShowRecord | null]>(16819144);
export type FightRecord = readonly [
  unused0: null,
  unused1: null,
  unused2: null,
  unused3: null,
  opponent: string,
  points: number,
];
export const fightResult = reply<readonly [won: boolean, record: FightRecord]>(16819147);
