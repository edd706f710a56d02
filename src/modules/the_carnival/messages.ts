/*
 * Defines the carnival's requests and replies with the shape of their data. Fields are read by
 * position, so a change of order here must be followed in the model and the view.
 */
import { int, none, reply, request, tuple } from "../../net/message";

/** Both say 0 not yet, 1 to be claimed, 2 claimed. */
export type HappyTask = readonly [taskId: number, state: number, progress: number];
export type HappyGrade = readonly [grade: number, state: number];
/**
 * leftMs is a duration, not a moment; the model adds the server time to it.
 */
export type HappyInfo = readonly [
  openState: number,
  tasks: readonly HappyTask[],
  grades: readonly HappyGrade[],
  activityId: number,
  points: number,
  leftMs: number,
];
export const askHappyInfo = request(2105862, none);
export const happyInfo = reply<HappyInfo | null>(16786326);
export const happyTask = reply<readonly [task: HappyTask]>(16786327);
export const claimHappyTask = request(2105863, tuple(int));
export const happyTaskClaimed = reply<readonly [code: number]>(16786328);
export const claimHappyGrade = request(2105864, tuple(int));
export const happyGradeClaimed = reply<readonly [code: number]>(16786329);
