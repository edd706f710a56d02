import { int, none, reply, request, tuple } from "../../net/message";

type Items = readonly (readonly [itemId: number, count: number])[];

export const [EXCELLENT, NORMAL] = [1, 0] as const;

/** Where the soap was on the bar, in its units. */
export const catchSoap = request(2138994, tuple(int));
export const soapCaught = reply<readonly [result: number, caught: number]>(16819058);
export const askDrops = request(2138995, none);
export const drops = reply<readonly [Items]>(16819059);
export const partyState =
  reply<
    readonly [
      /** When the player's own time ends, and that for which he gets twice as much. */
      end: number,
      buffEnd: number,
      caught: number,
      /** The part of the bar that counts double. */
      start: number,
      length: number,
      /** A soap sets out now. */
      begins: boolean,
    ]
  >(16819060);
