/*
 * Gives the message numbers and data shapes of two shops. In both, the asked state and the changed
 * state have the same shape, so one handler can take either, and a purchase is answered by a bare
 * code.
 */
import { int, none, reply, request, tuple } from "../../net/message";

/** 0 not open, 1 open, 2 ended. */
export type DiscountInfo = readonly [
  state: number,
  type: number,
  id: number,
  restMs: number,
  bought: number,
  most: number,
  isDayOver: 0 | 1,
];
export const askDiscount = request(2101862, none);
export const discount = reply<DiscountInfo>(16782126);
export const discountChanged = reply<DiscountInfo>(16782127);
export const buyDiscount = request(2101863, none);
export const discountBought = reply<readonly [code: number]>(16782128);

/**
 * One reply may carry several functions, and a row tells by 0 or 1 whether it is bought.
 */
export type SeriesInfo = readonly [
  series: readonly (readonly [funcId: number, rows: readonly (readonly [rowId: number, isBought: 0 | 1])[]])[],
];
export const askAdvancement = request(2101864, none);
export const advancement = reply<SeriesInfo>(16782129);
export const advancementChanged = reply<SeriesInfo>(16782130);
/**
 * The integer goes in a one-element tuple.
 */
export const buyAdvancement = request(2101865, tuple(int));
export const advancementBought = reply<readonly [code: number]>(16782131);
