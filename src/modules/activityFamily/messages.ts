/*
 * Declares the messages to ask for and claim guild goals.
 */
import { int, none, reply, request, tuple } from "../../net/message";
import type { TaskInfo } from "../activity_common/messages";

/**
 * A goal pairs a TaskInfo with its claimed mark, 0 for unclaimed and 1 for claimed.
 */
export type Goals = readonly [end: number, goals: readonly (readonly [row: number, goal: TaskInfo])[]];
export const askGoals = request(2139386, none);
export const goals = reply<Goals>(16819450);
export const claimGoal = request(2139387, tuple(int));
export const goalClaimed = reply<readonly [code: number]>(16819451);
