/*
 * Declares the requests and replies of the festival's tasks and its game. MoonCtrl publishes and
 * subscribes to them, and MoonModel keeps the two data replies.
 */
import { bool, int, none, reply, request, tuple } from "../../net/message";
import type { TaskInfo } from "../activity_common/messages";

export type MoonTasks = readonly [end: number, tasks: readonly (readonly [row: number, task: TaskInfo])[]];
export const askTasks = request(2121750, none);
export const tasks = reply<MoonTasks>(16806017);
/** All that waits. */
export const claimTasks = request(2121751, none);
export const tasksClaimed = reply<readonly [code: number]>(16806018);

/**
 * MoonModel reads this by position: 3 for tries left, 4 for tries bought, 5 for scores. Moving a
 * field breaks those getters.
 */
export type GameData = readonly [
  templateId: number,
  unused1: number,
  end: number,
  triesLeft: number,
  triesBought: number,
  scores: readonly (readonly [level: number, score: number])[],
];
export const askGame = request(2121752, none);
export const game = reply<GameData>(16806019);
export const triesBought = reply<readonly [code: number]>(16806020);
export const claimLevel = request(2121754, tuple(int));
export const levelClaimed = reply<readonly [code: number]>(16806021);
/**
 * The values go out in the order level, score, isSweep.
 */
export const levelPassed = request(2121755, tuple(int, int, bool));
