import { int, none, reply, request, tuple } from "../../net/message";
import type { ShowRow } from "../marriage/messages";

export type Grade = readonly [grade: number, score: number];
export const AwardState = { open: 0, ready: 1, claimed: 2 } as const;
export const Search = { searching: 0, found: 1, stopped: 2 } as const;

export type Ladder = readonly [
  now: readonly [grade: number, score: number, highest: number, free: number],
  freeInAll: number,
  times: readonly [fights: number, wins: number, joins: number],
  awards: readonly (readonly [award: number, state: number])[],
  /** Before the last fight. */
  before: Grade,
  season: readonly [number: number, start: number],
];

export type Ranked = readonly [
  player: readonly [id: number, name: string, place: number, server: string],
  score: number,
  grade: number,
];
export type Fight = readonly [name: string, hasWon: number, time: number, place: number];
export type Finalist = readonly [unused: 0, unused: 0, show: ShowRow];

export const askLadder = request(2139153, none);
/** Also comes after every change. */
export const ladder = reply<Ladder>(16819217);
export const askRanking = request(2139154, none);
export const ranking = reply<readonly [rows: readonly Ranked[], first: ShowRow | null]>(16819218);
export const claimAward = request(2139155, tuple(int));
export const awardClaimed = reply<readonly [code: number]>(16819219);
export const askLog = request(2139156, none);
export const log = reply<readonly [fights: readonly Fight[]]>(16819220);
export const askFinal = request(2139157, none);
export const final = reply<readonly [players: readonly (Finalist | null)[], zone: number]>(16819221);
export const search = request(2139158, none);
export const searchAnswered = reply<readonly [code: number]>(16819222);
export const stopSearch = request(2139159, none);
export const searchState = reply<readonly [state: number, opponent: ShowRow | null]>(16819223);
