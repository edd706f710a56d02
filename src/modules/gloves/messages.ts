import { int, none, reply, request, tuple } from "../../net/message";

export const State = { notSold: -2, notBought: -1, bought: 0, owned: 1 } as const;

export type GlovesInfo = readonly [
  state: number,
  jewels: readonly (readonly [kind: number, jewelId: number])[],
  unused2: number,
  /** The product that is sold now; its last digit is the slot that it serves. */
  pack: number,
  unused4: number,
  /** The highest dragon soul that is awake; below 0 for none. */
  awakened: number,
  /** The one that is shown; -1 for none. */
  shown: number,
];

export const askGauntlet = request(2105362, none);
export const gauntlet = reply<GlovesInfo>(16785826);
export const placeJewel = request(2105363, tuple(int));
export const jewelPlaced = reply<readonly [code: number]>(16785828);
export const claimGauntlet = request(2105364, none);
export const gauntletClaimed = reply<readonly [code: number]>(16785827);
export const showDragon = request(2105365, tuple(int));
