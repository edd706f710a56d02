/*
 * Declares the requests and replies of the common activities, with the shape of each body. Bodies
 * are plain tuples read by position, so the order of the fields is the contract and the labels
 * serve readers alone. A request is given a description of its fields, while a reply gets just its
 * number. The type argument of a reply is gone at run time and has to be kept in step with the
 * server by hand.
 */
import { int, listOf, orNull, reply, request, tuple } from "../../net/message";

type Item = readonly [itemId: number, count: number];
/**
 * The unread place must stay, as it keeps value and target at positions 1 and 2, where the task
 * panel reads them.
 */
export type TaskNode = readonly [unread: number, value: number, target: number];
/** State 1 runs, 2 is finished. */
export type TaskRecord = readonly [unread: number, state: 1 | 2, nodes: readonly TaskNode[]];
export type TaskInfo = readonly [task: TaskRecord, claimed: 0 | 1];
export type DrawRecord = readonly [unread: number, end: number, luck: number, recent: readonly Item[]];
export type PackRecord = readonly [unread: number, end: number];
/**
 * The count of claims at position 1 is read by the single-payment panel.
 */
export type SinglePay = readonly [rowId: number, claimed: number, waiting: number];

/**
 * Pairs of row id and value, which can be handed to the Map constructor as they are.
 */
type OfRows<T> = readonly (readonly [rowId: number, value: T])[];

export const askBase = request(2139353, tuple(int, int));
/** What is done depends on the kind: which row is claimed or exchanged, how often is drawn. */
export const operate = request(2139354, tuple(int, int, orNull(listOf(int, 4))));
export const askPool = request(2139355, tuple(int, int));

export const draw = reply<readonly [sub: number, record: DrawRecord]>(16807168);
export const tasks = reply<readonly [sub: number, tasks: OfRows<TaskInfo>]>(16807169);
export const packs = reply<readonly [sub: number, record: PackRecord, bought: OfRows<number>]>(16807170);
export const rebate = reply<readonly [sub: number, total: number, claimed: readonly number[], end: number]>(16807171);
/**
 * Carries the new total without the claimed rows or the end, so it cannot replace what the fuller
 * rebate reply has told.
 */
export const rebateGrown = reply<readonly [sub: number, total: number]>(16777306);
/** States of tiers: 0 not reached, 1 claimable, 2 claimed. */
export const cumulatePay = reply<readonly [sub: number, paid: number, states: OfRows<number>, end: number]>(16807172);
export const singlePay = reply<readonly [sub: number, rows: readonly SinglePay[], end: number]>(16807173);
/**
 * The result code comes first here, ahead of the function id that the other replies begin with.
 */
export const operated = reply<readonly [code: number, sub: number]>(16807174);
export const rankTime = reply<readonly [sub: number, end: number]>(16807175);
export const exchanges = reply<readonly [sub: number, used: OfRows<number>, end: number]>(16807176);
/** A coming activity has been reserved. */
export const reserved = reply<readonly [sub: number]>(16807177);
export const pool = reply<readonly [sub: number, value: number]>(16807178);
export const drawShown = reply<readonly [sub: number, slot: number, rewards: readonly Item[]]>(16807179);
