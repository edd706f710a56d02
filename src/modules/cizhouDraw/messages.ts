/*
 * Lists the messages of the three draws: requests with the types of their fields, and replies with
 * the shape in which they arrive. Controllers publish the former and subscribe to the latter.
 * Fields are known by their place alone, so their order counts, and the shapes given to replies
 * exist only for the compiler.
 */
import { int, none, reply, request, tuple } from "../../net/message";
import type { TaskInfo } from "../activity_common/messages";

type Items = readonly (readonly [itemId: number, count: number])[];
/** What somebody has drawn of the best prizes. */
export type Win = readonly [name: string, items: Items];
/** By kind of stone or by bag. */
type Values = readonly (readonly [id: number, value: number])[];
/**
 * Shared by stones and wishes. The values are the luck of each kind for the former and the filling
 * of each bag for the latter.
 */
export type DrawState = readonly [templateId: number, unused1: number, end: number, values: Values];
/**
 * A code of 0 means success; for wishes any other is shown as an error.
 */
export type Drawn = readonly [code: number, count: number, rewards: Items];

// Stones.
export const drawEgg = request(2121729, tuple(int, int));
export const eggDrawn = reply<Drawn>(16805991);
export const askWins = request(2121730, tuple(int, int));
/** Whose wins they are: 0 these; others are of treasure plates, which ask for theirs by another request. */
export type Wins =
  readonly [wins: readonly Win[], whose: number] | readonly [wins: readonly Win[], whose: number, own: readonly Win[]];
export const wins = reply<Wins>(16805992);
export const eggs = reply<DrawState>(16805990);

// Wishes.
export const askWishes = request(2120002, none);
export const wishes = reply<DrawState>(16805986);
/**
 * Takes only the number of wishes, without a bag.
 */
export const drawWish = request(2120000, tuple(int));
export const wishDrawn = reply<Drawn>(16805987);
/**
 * Bag id, item id and count, in that order.
 */
export const openBag = request(2120001, tuple(int, int, int));
export const bagOpened = reply<readonly [code: number]>(16805988);
/**
 * Unlike the wins of stones, this carries no mark of whose they are.
 */
export const wishWins = reply<readonly [wins: readonly Win[]]>(16805989);

// The god.
export type GodState = readonly [templateId: number, total: number, triesLeft: number];
export const askGod = request(2139370, none);
export const god = reply<GodState>(16819434);
export const pray = request(2139371, tuple(int, int));
export const prayed = reply<readonly [code: number, rewards: Items]>(16819435);
/**
 * The position counts from 1, and 0 stands for no clue.
 */
export type Clue = readonly [position: number, digit: number];
export type Trials = readonly [tasks: readonly (readonly [row: number, task: TaskInfo])[], end: number, clue: Clue];
export const askTrials = request(2139372, none);
export const trials = reply<Trials>(16819436);
export const claimTrial = request(2139373, tuple(int));
export const trialClaimed = reply<readonly [code: number]>(16819437);
/**
 * A request, though its name sounds like an answer.
 */
export const clueShared = request(2139374, tuple(int, int));
export const shareCounted = reply<readonly [code: number]>(16819438);
/** 0 of all players, 1 the player's own. */
export const askGodWins = request(2139375, tuple(int));
export const godWins = reply<readonly [kind: number, wins: readonly Win[]]>(16819439);
/**
 * The four digits in the order in which the lock shows them.
 */
export const tryLock = request(2139376, tuple(int, int, int, int));
/** How many digits are right. */
export const lockTried = reply<readonly [code: number, right: number]>(16819440);
