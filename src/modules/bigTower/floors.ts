import { BlendCfg } from "../config/BlendCfg";
import { PlayerModel } from "../player/PlayerModel";

/** What a result says of a tower: the floor, whether it goes on, and how far the next big reward is; -1 for none. */
export type FloorResult = readonly [floor: number, hasNext: boolean, toBigReward: number];

export const floorResult = (finished: number, top: number, nextBig: number | undefined): FloorResult => [
  Math.min(finished, top),
  finished < top,
  nextBig === undefined ? -1 : nextBig - finished,
];

/** Whether the player is strong enough for a floor; the parameter says how many times its recommended power that is. */
export const isBeatable = (floor: { readonly recommended: number } | null, parameter: number): boolean =>
  floor !== null &&
  (BlendCfg.instance.getIntParam(parameter)?.[0] ?? 1) <= PlayerModel.instance.fight / floor.recommended;
