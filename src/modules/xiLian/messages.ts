/*
 * Defines the payload shapes and the numbered requests and replies of refining. Replies to the
 * four commands carry just a code, while slot data come through info and changed, which share one
 * shape.
 */
import { bool, int, none, reply, request, tuple } from "../../net/message";

/** Null while it is closed; attribute 0 before the first roll. */
export type XiLianSlot = readonly [attrId: number, value: number, grade: number, isLocked: boolean] | null;

/**
 * Each part carries its own number next to its slots, so a message can hold a few parts, as
 * changed does, without relying on their position.
 */
export type XiLianInfo = readonly [
  freeRolls: number,
  riseLevel: number,
  canRise: boolean,
  parts: readonly (readonly [part: number, slots: readonly XiLianSlot[]])[],
  fight: number,
];

type Code = readonly [code: number];

export const askInfo = request(2103962, none);
export const info = reply<readonly [info: XiLianInfo]>(16784226);
/** Holds the parts that have changed. */
export const changed = reply<readonly [change: XiLianInfo]>(16784227);
export const openSlot = request(2103963, tuple(int, int));
export const slotOpened = reply<Code>(16784228);
/**
 * The flag is the second argument here but the first in lockSlot.
 */
export const roll = request(2103964, tuple(int, bool, int));
export const rolled = reply<Code>(16784229);
export const lockSlot = request(2103965, tuple(bool, int, int));
export const slotLocked = reply<Code>(16784230);
export const raiseMaster = request(2103966, none);
export const masterRaised = reply<Code>(16784231);
