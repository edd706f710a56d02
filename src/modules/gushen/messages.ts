/*
 * Declares the messages about the gods and the states that model, panel and rows share. A full
 * state arrives as `Gods`; the replies to requests carry just a code.
 */
import { int, none, reply, request, tuple } from "../../net/message";

/** Of tasks: under way, done, paid. Of gods: asleep, ready, awake. */
export const [WAITS, READY, DONE] = [0, 1, 2];

export type GodTask = readonly [taskId: number, state: number, done: number];

export type GodNode = readonly [
  grade: number,
  unused: null,
  state: number,
  tasks: readonly GodTask[],
  progress: number,
  target: number,
];

export type Gods = readonly [isOpen: number, nodes: readonly GodNode[]];
type Done = readonly [code: number];

export const askGods = request(2101252, none);
export const gods = reply<Gods>(16781516);
/** After every change. */
export const godsChanged = reply<Gods>(16781517);
/**
 * Takes the grade first and then the task id.
 */
export const takeReward = request(2101253, tuple(int, int));
export const rewardTaken = reply<Done>(16781518);
export const activateGod = request(2101254, tuple(int));
export const godActivated = reply<Done>(16781519);
