/*
 * Defines the requests and replies of the sign-in and of the app's offer, each with its number and
 * the shape of its fields. Fields are told apart by position alone.
 */
import { int, none, reply, request, tuple } from "../../net/message";

type Code = readonly [code: number];

type Track = readonly [count: number, claimed: readonly number[], isOpen: boolean];
/**
 * The spreads flatten into eight fields: 0 to 2 daily, 3 days, 4 era, 5 to 7 app.
 * SignModel.getSign unpacks them in this order.
 */
export type SignState = readonly [...daily: Track, daysOfMonth: number, era: number, ...app: Track];
export const askSign = request(2097952, none);
export const signState = reply<SignState>(16778216);
export const sign = request(2097953, tuple(int));
export const signed = reply<Code>(16778217);
export const claimMilestone = request(2097954, tuple(int, int));

/** [unused, when it ends, from when its reward can be taken, texts joined by "/", title] */
export type AppActivity = readonly [unused: number, end: number, from: number, texts: string, title: string];
export const appActivity = reply<AppActivity>(16777307);
export const claimAppActivity = request(2097199, none);
export const appActivityClaimed = reply<Code>(16777308);
export const claimRebate = request(2097198, none);
export const rebateClaimed = reply<Code>(16777309);
