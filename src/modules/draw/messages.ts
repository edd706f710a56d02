import { int, reply, request, tuple } from "../../net/message";

/** Draws 1, 10 or 100 times. */
export const draw = request(2105825, tuple(int, int));
export const drawn =
  reply<
    readonly [code: number, pool: number, count: number, rewards: readonly (readonly [itemId: number, count: number])[]]
  >(16786305);
