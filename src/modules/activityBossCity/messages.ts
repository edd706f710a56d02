/*
 * Describes the messages of the wave challenge. A request joins an id with the shape it is written
 * in, a reply joins one with the tuple it is read as; entries go by position, so their order must
 * match the server's.
 */
import { int, listOf, none, reply, request, tuple } from "../../net/message";

/**
 * The flag for a claimed reward stands outside the inner tuple: [[taskId, 2, [[0, 1, 1]]], 1] is a
 * task at 1 of 1 that has been claimed.
 */
export type Task = readonly [
  task: readonly [
    taskId: number,
    state: number,
    progress: readonly (readonly [unused: number, current: number, target: number])[],
  ],
  gotFlag: number,
];
/** Goals are 0 not reached, 1 to be claimed, 2 claimed. */
export type Goal = readonly [wave: number, state: number];

export type PomoInfo = readonly [
  bestOfWeek: number,
  start: number,
  bestOfDay: number,
  sweeps: number,
  onDuty: readonly number[],
  taskType: number,
  tasks: readonly Task[],
  goals: readonly Goal[],
  /** On the server's clock. */
  end: number,
];
export type Settled = readonly [ms: number, waves: number, jumpLevels: number];

export const PomoGetInfo = request(2097264, none);
export const PomoGetInfoRes = reply<PomoInfo>(16777377);
/**
 * Carries a whole line-up of six, so changing one slot means sending the other five along.
 */
export const PomoSetSkin = request(2097265, tuple(listOf(int, 6)));
export const PomoSetSkinRes = reply<readonly [code: number, onDuty: readonly number[]]>(16777378);
export const PomoGetReward = request(2097266, tuple(int));
export const PomoGetRewardRes = reply<readonly [code: number, goal: number]>(16777379);
export const PomoTaskReward = request(2097267, tuple(int));
export const PomoTaskRewardRes = reply<readonly [code: number, taskId: number]>(16777380);
export const PomoSweepCopy = request(2097268, none);
export const PomoSweepCopyRes = reply<readonly [code: number]>(16777381);
export const PomoCopyResolution = reply<Settled>(16777382);
/** A wave begins. */
export const wave = reply<readonly [wave: number, end: number]>(16819225);
