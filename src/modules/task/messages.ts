/*
 * Names the messages about tasks and the tuples they carry. Requests are built with a codec for
 * their fields, replies only with the type of what arrives. A change pairs one of the three change
 * numbers with a whole task record, so a record can simply replace the one before.
 */
import { none, reply, request, text, tuple } from "../../net/message";

export const UNDER_WAY = 1;
export const DONE = 2;

export type TaskNode = readonly [kind: number, count: number, goal: number];
/**
 * The state is a plain number because a task can have others than the two above.
 */
export type TaskRecord = readonly [id: string, state: number, nodes: readonly TaskNode[]];

export const ADDED = 1;
export const REMOVED = 2;
export const CHANGED = 3;

export const askTasks = request(2097157, none);
/** The main task comes first. */
export const tasks = reply<readonly [tasks: readonly TaskRecord[]]>(16777325);
export const claimTask = request(2097158, tuple(text));
export const taskClaimed = reply<readonly [code: number]>(16777326);
export const tasksChanged =
  reply<readonly [changes: readonly (readonly [change: number, task: TaskRecord])[]]>(16777327);
/** The player has done what only the client can see. */
export const clientTaskDone = request(2097191, tuple(text));
export const clientTaskAnswered = reply<readonly [code: number]>(16777314);
