/*
 * Declares the numbered requests and replies of the daily trials and the tuples they carry. Two
 * replies bring the whole state, one brings a single task record, and the two claims are answered
 * with a bare code.
 */
import { int, none, reply, request, tuple } from "../../net/message";

export const State = { underWay: 0, done: 1, claimed: 2 } as const;
export type TaskRecord = readonly [taskId: number, state: number, progress: number];

/**
 * Read by position, so no entry can be moved or left out, not even the unused last one. A level of
 * 201 is stage 2, grade 1.
 */
export type Exercise = readonly [
  tasks: readonly TaskRecord[],
  pointsToday: number,
  /** The step of today's rewards that is next, and whether it can be claimed. */
  dayStep: number,
  dayState: number,
  /** Stage × 100 + grade. */
  level: number,
  points: number,
  unused: number,
];

export const askExercise = request(2098652, none);
export const exercise = reply<Exercise>(16779016);
export const exerciseChanged = reply<Exercise>(16779017);
export const exerciseTaskChanged = reply<readonly [TaskRecord]>(16779018);
export const claimExerciseTask = request(2098653, tuple(int));
export const exerciseTaskClaimed = reply<readonly [code: number]>(16779019);
export const claimExerciseDay = request(2098654, none);
export const exerciseDayClaimed = reply<readonly [code: number]>(16779020);
