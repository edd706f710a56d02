import type { Value } from "../../net/codec";
import { int, reply, request, tuple } from "../../net/message";

export const AwardState = { notYet: 0, claimable: 1, claimed: 2 } as const;

/** A level that isn't listed has not been reached. */
export type LevelStates = readonly (readonly [level: number, state: number])[];

export type PassLevel = readonly [
  passId: number,
  level: number,
  /** Gained within the level. */
  exp: number,
  isActivated: boolean,
  normal: LevelStates,
  extra: LevelStates,
  /** ms, by the server's clock. */
  endsAt: number,
  weeklyRewardAt: number,
  unused8: Value,
  /** Which rows of the table apply. */
  month: number,
  isHalfPrice: boolean,
];
export type PassTask = readonly [passId: number, taskId: number, state: number, progress: number];
/** What both of a couple have done together. */
export type CoupleTask = readonly [taskId: number, value: number];
export type PassData = readonly [
  levels: readonly PassLevel[],
  tasks: readonly PassTask[],
  unused2: Value,
  coupleTasks: readonly CoupleTask[],
];

type Code = readonly [code: number];

export const askPass = request(2138942, tuple(int));
/** Also whenever something of the pass has changed. */
export const passData = reply<readonly [passId: number, data: PassData]>(16819006);
/** All awards of levels that can be claimed. */
export const claimLevels = request(2138943, tuple(int));
export const levelsClaimed =
  reply<readonly [code: number, awards: readonly (readonly [itemId: number, count: number])[]]>(16819007);
export const claimTask = request(2138944, tuple(int, int));
export const taskClaimed = reply<Code>(16819008);
export const buyLevels = request(2138945, tuple(int, int));
export const levelsBought = reply<Code>(16819009);
export const activatePass = request(2138946, tuple(int));
export const passActivated = reply<Code>(16819010);
export const claimWeekly = request(2139469, tuple(int));
export const weeklyClaimed = reply<Code>(16819533);
