/*
 * Types the buff message as nested tuples and ties them to its number; one update can carry
 * changes for several roles.
 */
import type { Value } from "../../net/codec";
import { reply } from "../../net/message";

/** Further elements are for the server. */
export type BuffEntry = readonly [instance: number, buffId: number, ...rest: readonly Value[]];
/** 1 adds, 2 removes. */
export type BuffChange = readonly [kind: number, entries: readonly BuffEntry[], roleId: number];
export type BuffUpdate = readonly [changes: readonly BuffChange[]];

export const buffs = reply<BuffUpdate>(16818116);
