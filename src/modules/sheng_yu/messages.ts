import { none, reply, request } from "../../net/message";

/** Takes home what the player has won from bosses, and lies apart from his other things. */
export const pickRewards = request(2138361, none);
export const rewardsPicked = reply<readonly [code: number]>(16818425);
