import { int, none, reply, request, tuple } from "../../net/message";

export const UNDER_WAY = 0;
export const DONE = 1;
export const CLAIMED = 2;

export type EraNode = readonly [taskId: number, state: number, progress: number];
/** The level of rebirth, stage × 100 + step, and what it asks for. */
export type EraInfo = readonly [level: number, nodes: readonly EraNode[]];

export const askEraInfo = request(2098252, none);
export const eraInfo = reply<EraInfo>(16778616);
export const eraChanged = reply<EraInfo>(16778617);

export const advance = request(2098253, none);
export const advanced = reply<readonly [code: number]>(16778618);
/** Takes the rebirth pill: all tasks of the level are done at once. */
export const takePill = request(2098255, none);
export const pillTaken = reply<readonly [code: number]>(16778620);
export const claimEraTask = request(2098256, tuple(int));
export const eraTaskClaimed = reply<readonly [code: number]>(16778621);
