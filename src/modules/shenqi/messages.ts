import { int, none, reply, request, tuple } from "../../net/message";
import type { AttrPair } from "../../utils/attr/attributes";

export const askRecords = request(2103662, none);
/** Also after an activation or a reward. */
export const records =
  reply<
    readonly [activated: readonly number[], rewarded: readonly number[], attrs: readonly AttrPair[], power: number]
  >(16783926);
/** By item ids: what lies ready, and what has been placed. */
export const fragments = reply<readonly [owned: readonly number[], placed: readonly number[]]>(16783929);
type Done = readonly [code: number];
export const placeFragment = request(2103663, tuple(int));
export const fragmentPlaced = reply<Done>(16783927);
export const activateRecord = request(2103664, none);
export const recordActivated = reply<Done>(16783928);
export const takeReward = request(2103665, tuple(int));
export const rewardTaken = reply<Done>(16783936);
