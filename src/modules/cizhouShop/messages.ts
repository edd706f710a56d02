/*
 * Defines the shop's two requests and their replies.
 */
import { int, reply, request, tuple } from "../../net/message";

export type ExchangeInfo = readonly [
  funcId: number,
  templateId: number,
  end: number,
  bought: readonly (readonly [goods: number, times: number])[],
];
export const askExchange = request(2119976, tuple(int));
export const exchangeInfo = reply<ExchangeInfo>(16805960);
/**
 * The three numbers are the shop's function id, the goods id and the count.
 */
export const exchange = request(2119977, tuple(int, int, int));
export const exchanged = reply<readonly [code: number]>(16805961);
