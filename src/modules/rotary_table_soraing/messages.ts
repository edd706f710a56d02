/*
 * Defines the network messages of two wheels from one builder, so that both have the same shape
 * and differ only in their id ranges. Payloads are tuples, so fields are known by position and
 * their order must match on both sides.
 */
import { int, type MessageId, none, reply, request, tuple } from "../../net/message";

export type Note = readonly [itemId: number, count: number, cell: number];
export type Lucky = readonly [name: string, itemId: number, count: number];

export type WheelState = readonly [
  type: number,
  param: number,
  one: number,
  ten: number,
  end: number,
  score: number,
  milestones: readonly (readonly [grade: number, state: number])[],
  /** What lies in the jackpot; 0 where there is none. */
  pool: number,
];

/** Each wheel has messages of its own, in the same order. */
const wheelMessages = (askFirst: number, replyFirst: number) => ({
  ask: request(askFirst, none),
  state: reply<WheelState>(replyFirst),
  askLucky: request(askFirst + 1, none),
  lucky: reply<readonly [rows: readonly Lucky[]]>(replyFirst + 1),
  /** 0 draws once, 1 ten times. */
  draw: request(askFirst + 2, tuple(int)),
  drawn: reply<readonly [code: number, notes: readonly Note[], best: readonly number[]]>(replyFirst + 2),
  askRecord: request(askFirst + 3, none),
  record: reply<readonly [notes: readonly Note[]]>(replyFirst + 3),
  claim: request(askFirst + 4, tuple(int)),
  claimed: reply<readonly [code: number]>(replyFirst + 4),
});
export type WheelMessages = ReturnType<typeof wheelMessages>;

/**
 * Requests and replies count up from their own first id: a draw is asked with 2139664 and answered
 * with 16819728.
 */
export const soaring = wheelMessages(2139662, 16819726);
export const jackpot = wheelMessages(2139668, 16819732);
/**
 * Follows directly on the jackpot's last paired reply, 16819736, so that block cannot grow without
 * a clash.
 */
export const jackpotChanged: MessageId<readonly [pool: number]> = reply(16819737);
