/*
 * Declares two requests and two replies by message number; each tuple type fixes the order in
 * which handlers destructure the fields.
 */
import { int, none, reply, request, tuple } from "../../net/message";

export const askPacks = request(2139452, none);
export const packs =
  reply<
    readonly [
      used: readonly (readonly [packId: number, times: number])[],
      packs: readonly number[],
      dayMs: number,
      weekMs: number,
    ]
  >(16819516);
export const buyPack = request(2139453, tuple(int));
export const packBought = reply<readonly [code: number]>(16819517);
