import { int, none, reply, request, tuple } from "../../net/message";

/** 1 is done and can be claimed. */
export type TaskRecord = readonly [taskId: number, state: number, progress: number];
/** For rewards 1 can be claimed and 2 has been. */
export type Claim = readonly [rankId: number, state: number];
export const CLAIMABLE = 1;
export const CLAIMED = 2;

export type Standing = readonly [
  rankId: number,
  prestige: number,
  tasks: readonly TaskRecord[],
  salaries: readonly Claim[],
  rewards: readonly Claim[],
];

export const askStanding = request(2098752, none);
export const standing = reply<Standing>(16779116);
/** After every change but that of a single task. */
export const standingChanged = reply<Standing>(16779117);
export const taskChanged = reply<readonly [TaskRecord]>(16779118);
export const claimTask = request(2098753, tuple(int));
export const taskClaimed = reply<readonly [code: number]>(16779119);
export const claimSalary = request(2098754, tuple(int));
export const salaryClaimed = reply<readonly [code: number]>(16779120);
export const claimReward = request(2098755, tuple(int));
export const rewardClaimed = reply<readonly [code: number]>(16779121);
