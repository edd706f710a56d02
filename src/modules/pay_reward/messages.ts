import { int, none, reply, request, tuple } from "../../net/message";

/** An item and its count. */
export type Won = readonly [itemId: number, count: number];
/** A prize of the last draw, with its slot on the wheel. */
export type Note = readonly [itemId: number, count: number, slot: number];
/** 0 one draw, 1 ten. */
export type DrawKind = 0 | 1;

/** What a draw costs; the first one of each day is free. */
export const YUAN_A_DRAW = 10;

export const askWheel = request(2139261, none);
export const drawWheel = request(2139262, tuple(int));
export const askOwnWins = request(2139263, none);
export const askAllWins = request(2139264, none);
export const claimWealth = request(2139265, tuple(int));

export const wheelState =
  reply<
    readonly [
      draws: number,
      free: boolean,
      wealth: number,
      milestones: readonly (readonly [grade: number, state: number])[],
    ]
  >(16819325);
export const drawn = reply<readonly [code: number, notes: readonly Note[]]>(16819326);
export const ownWins = reply<readonly [readonly Won[]]>(16819327);
export const allWins = reply<readonly [readonly (readonly [name: string, itemId: number, count: number])[]]>(16819328);
export const wealthClaimed = reply<readonly [code: number]>(16819329);
