/*
 * Defines the messages of the daily rewards, two requests and two replies.
 */
import { int, none, reply, request, tuple } from "../../net/message";

export type PayRewardDays = readonly [
  paid: number,
  end: number,
  unused: number,
  /** 1 when it is claimed. */
  days: readonly (readonly [day: number, state: number])[],
  total: number,
];
export const askPayRewardDays = request(2139266, none);
export const payRewardDays = reply<PayRewardDays>(16819330);
/**
 * Takes the day itself, counted as in `days`, not a place in the list.
 */
export const claimPayRewardDay = request(2139267, tuple(int));
export const payRewardDayClaimed = reply<readonly [code: number]>(16819331);
