/*
 * Defines the messages that load and store settings, rename the player and report changes of name
 * or occupation. Each is a number with the order and types of its fields.
 */
import { int, none, reply, request, text, tuple } from "../../net/message";

/**
 * For the reminders a value of 1 means on and 0 means off.
 */
export type Setting = readonly [id: number, value: number];

export const askSettings = request(2138853, none);
export const settings = reply<readonly [list: readonly Setting[]]>(16818917);
export const storeSetting = request(2138854, tuple(int, int));
/** Only the code; the whole list follows. */
export const settingStored = reply<readonly [code: number]>(16818918);
/** In ingots. The first change costs nothing. */
export const RENAMING_PRICE = 200;
export const rename = request(2138855, tuple(text));
export const renamed = reply<readonly [code: number]>(16818921);
export const nameChanged = reply<readonly [actorId: number, name: string]>(16818919);
export const occupationChanged = reply<readonly [actorId: number, occupation: number]>(16818920);
