/*
 * Defines the messages for listing and drawing once-only rewards and for storing a value.
 */
import { int, none, reply, request, text, tuple } from "../../net/message";

export type StoredValue = readonly [value: string, id: number];

/** These replies don't begin with a code. */
export const askOnceRewards = request(2104862, none);
export const onceRewards = reply<readonly [claimed: readonly number[], values: readonly StoredValue[]]>(16785326);
export const drawReward = request(2104863, tuple(int));
export const rewardDrawn = reply<readonly [id: number, code: number]>(16785328);
/**
 * The value goes before the id, as in StoredValue, whereas valueStored puts the id first.
 */
export const storeValue = request(2104864, tuple(text, int));
export const valueStored = reply<readonly [id: number, value: string, code: number]>(16785327);
