import { int, none, reply, request, text, tuple } from "../../net/message";

/** What the host's payment checks an order by. */
export type SignedOrder = readonly [code: 0, time: number, orderCode: string, signature: string];

/** The recharge index and who pays. */
export const askOrder = request(2099553, tuple(int, text));
export const signedOrder = reply<SignedOrder | readonly [code: number]>(16780015);
/** Pays for a product with tickets. */
export const exchange = request(2139254, tuple(int));
/** What came of a payment with tickets. */
export const exchanged = reply<readonly [code: number]>(16777252);

type Counts = readonly (readonly [index: number, count: number])[];

/** What the player has paid for. It comes after each payment, behind all that the payment has changed. */
export type Recharged = readonly [
  code: number,
  bought: Counts | null,
  /** The products whose first bonus is used up. */
  usedUp: Counts,
  total: number,
  today: number,
  toRebate: number,
];
export const askRecharged = request(2139253, none);
export const recharged = reply<Recharged>(16819317);
