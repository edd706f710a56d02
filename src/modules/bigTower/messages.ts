import { none, reply, request } from "../../net/message";

/** How far the player has climbed, and the floors whose rewards he hasn't claimed yet. */
export type TowerState = readonly [finished: number, floorRewards: readonly number[], bigRewards: readonly number[]];

export const askTower = request(2138282, none);
/** Answers the question, and comes after every change. */
export const tower = reply<readonly [state: TowerState]>(16818346);
