/*
 * Defines the revelry's requests and replies, each tied to its number and the tuple it carries.
 * Tuples are read by position, in the model and in the windows, so their order must stay as it is.
 */
import { int, none, reply, request, tuple } from "../../net/message";

type Code = readonly [code: number];

/** How long it goes on, and how today's gift stands. */
export type Revelry = readonly [leftMs: number, giftState: number];
export const askRevelry = request(2101552, none);
export const revelry = reply<Revelry>(16781816);
/**
 * Has the same shape as revelry, and the controller treats both alike.
 */
export const revelryChanged = reply<Revelry>(16781817);
export const claimRevelryGift = request(2101553, tuple(int));
export const revelryGiftClaimed = reply<Code>(16781818);

/**
 * The state is read as a ClaimState.
 */
export type LoginTask = readonly [taskId: number, progress: number, state: number];
export const askLoginTasks = request(2105843, none);
export const loginTasks = reply<readonly [tasks: readonly LoginTask[]]>(16786317);
export const claimLoginTask = request(2105844, tuple(int));
export const loginTaskClaimed = reply<Code>(16786318);

export const askDicePath = request(2105841, none);
export const dicePath = reply<readonly [dice: number, field: number]>(16786315);
export const rollDice = request(2105842, none);
export type Rolled = readonly [
  code: number,
  points: number,
  field: number,
  prizes: readonly (readonly [itemId: number, count: number])[],
];
/**
 * Code 0 is success; field is where the light has to stop, not how far it runs.
 */
export const diceRolled = reply<Rolled>(16786316);

/** End 0: it has none. */
export type LimitTask = readonly [taskId: number, end: number, state: number, progress: number];
/**
 * Tells the whole list each time, as the model keeps nothing of the former one.
 */
export const limitTasks = reply<readonly [tasks: readonly LimitTask[]]>(16777383);
export const claimLimitTask = request(2097258, tuple(int));
export const limitTaskClaimed = reply<Code>(16777384);
