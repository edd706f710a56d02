/*
 * Pairs the requests about the wheels with the shapes of their replies. The tuples are read by
 * position, so reordering a field changes its meaning for the readers. Neither a roll nor a list
 * of wins names its wheel; the model has to work that out.
 */
import { int, reply, request, tuple } from "../../net/message";

export type Reward = readonly [itemId: number, count: number];

export const askTurn = request(2105831, tuple(int));
export type TurnRecord = readonly [
  turnId: number,
  round: number,
  wish: number,
  won: readonly (readonly [unitId: number, count: number])[],
];
export const turnRecord = reply<TurnRecord>(16786311);
export const roll = request(2105832, tuple(int, int));
/** No units where the last prize of a round has gone. */
export type Roll = readonly [code: number, units: readonly number[], rewards: readonly Reward[]];
export const rolled = reply<Roll>(16786312);
export const jump = request(2105833, tuple(int));
export const jumped = reply<readonly [code: number]>(16786313);
export const chooseWish = request(2105840, tuple(int, int));
export const wishChosen = reply<readonly [code: number]>(16786314);

/**
 * The model sorts by the last field, `time`, to put the newest first.
 */
export type Win = readonly [serverId: number, playerId: number, name: string, rewards: readonly Reward[], time: number];
export const askWins = request(4194605, tuple(int));
export const wins = reply<readonly [wins: readonly Win[]]>(16795907);
