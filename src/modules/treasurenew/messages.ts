/*
 * Declares the messages for the targets of treasure hunters: one request for the whole state, and
 * claims for rewards and tasks.
 */
import { int, none, reply, request, tuple } from "../../net/message";

export type HuntTask = readonly [taskId: number, status: number, progress: number];

export const askTargets = request(2139656, none);
export const targets = reply<readonly [score: number, lastClaimed: number, tasks: readonly HuntTask[]]>(16819720);
/** Claims all rewards up to this one. */
export const claimTarget = request(2139657, tuple(int));
/**
 * On success lastClaimed replaces the stored one, so no new full state is needed.
 */
export const targetClaimed = reply<readonly [code: number, lastClaimed: number]>(16819721);
export const claimTask = request(2139658, tuple(int));
export const taskClaimed = reply<readonly [code: number]>(16819722);
