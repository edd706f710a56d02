import { int, reply, request, text, tuple } from "../../net/message";

/** What the host's payment checks an order by. */
export type SignedOrder = readonly [code: 0, time: number, orderCode: string, signature: string];

/** The recharge index and who pays. */
export const askOrder = request(2099553, tuple(int, text));
export const signedOrder = reply<SignedOrder | readonly [code: number]>(16780015);
export const orderRefused = reply<readonly [code: number]>(16777252);
