/*
 * Binds the requests and replies of the mall and of the sprint gifts to their message numbers,
 * with the tuple types in which the replies are read.
 */
import { int, listOf, none, reply, request, tuple } from "../../net/message";

type Code = readonly [code: number];
type Times = readonly (readonly [id: number, times: number])[];

/** How far the player is with what a row asks for. */
export type GoalNode = readonly [row: number, kind: number, value: number, target: number];
export type NewServerMall = readonly [day: number, goals: readonly GoalNode[], bought: Times];
export const askNewServerMall = request(2139565, none);
export const newServerMall = reply<NewServerMall>(16819629);
/**
 * The payload is a tuple with one list in it, so a caller wraps the list in another array.
 */
export const buyFromNewServerMall = request(2139566, tuple(listOf(int, 20)));
export const newServerMallBought = reply<Code>(16819630);

export type SprintGifts = readonly [leftMs: number, bought: Times];
export const askSprintGifts = request(2109956, none);
export const sprintGifts = reply<SprintGifts>(16794886);
export const buySprintGift = request(2109957, tuple(int));
export const sprintGiftBought = reply<Code>(16794887);
