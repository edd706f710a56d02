import { int, none, reply, request, tuple } from "../../net/message";
import type { TaskInfo } from "../activity_common/messages";

export type PassportInfo = readonly [
  templateId: number,
  unused1: number,
  end: number,
  isBought: boolean,
  tasks: readonly (readonly [task: number, info: TaskInfo])[],
  /** How many tasks are done. */
  score: number,
  /** Groups whose reward was taken. */
  groups: readonly number[],
];
export const askPassport = request(2119971, none);
export const passport = reply<PassportInfo>(16805955);
export const claimGroup = request(2119972, tuple(int));
export const groupClaimed = reply<readonly [code: number]>(16805956);
/** Takes what a finished task brings; one that isn't finished is completed for ingots. */
export const completeTask = request(2119973, tuple(int));
export const taskCompleted = reply<readonly [code: number]>(16805957);
