/*
 * Defines the messages of two gifts, one for spending and one for logging in, which
 * WeekConsumeCtrl and WeekLoginCtrl use. Both follow one pattern: ask, receive the whole state,
 * claim by id, receive a code.
 */
import { int, none, reply, request, tuple } from "../../net/message";

type Code = readonly [code: number];

/** State 1 can be claimed, 2 has been. */
export type SpendGift = readonly [
  isOpen: 0 | 1,
  end: number,
  tiers: readonly (readonly [id: number, state: number, spent: number])[],
];
export const askSpendGift = request(2139456, none);
export const spendGift = reply<SpendGift>(16819520);
export const claimSpendGift = request(2139457, tuple(int));
export const spendGiftClaimed = reply<Code>(16819521);

/**
 * Days carry no amount, unlike the tiers of SpendGift.
 */
export type LoginGift = readonly [isOpen: 0 | 1, end: number, days: readonly (readonly [id: number, state: number])[]];
export const askLoginGift = request(2139458, none);
export const loginGift = reply<LoginGift>(16819522);
export const claimLoginGift = request(2139459, tuple(int));
export const loginGiftClaimed = reply<Code>(16819523);
