/*
 * Defines the requests and replies of the event, with the layout of their bodies.
 */
import { int, reply, request, tuple } from "../../net/message";

/** 1 under way, 2 reached. */
export type TaskState = readonly [taskId: number, state: number, progress: number];
/** 0 while it can be claimed. */
export type AwardState = readonly [taskId: number, state: number];

export const askEvent = request(2109489, tuple(int));
/**
 * The tasks sit in an outer array that may be empty, and func comes last; eventChanged has func
 * first and plain tasks.
 */
export const eventState =
  reply<
    readonly [tasks: readonly [readonly TaskState[]] | [], awards: readonly AwardState[], points: number, func: number]
  >(16794416);
export const claimTask = request(2109490, tuple(int, int));
export const taskClaimed = reply<readonly [code: number]>(16794418);
export const eventChanged =
  reply<readonly [func: number, points: number, tasks: readonly TaskState[], awards: readonly AwardState[]]>(16794417);
