import { int, none, reply, request, tuple } from "../../net/message";

export const askPreviewRewards = request(2137457, none);
export const previewRewards = reply<readonly [claimed: readonly number[]]>(16817521);
export const claimPreviewReward = request(2137458, tuple(int));
export const previewRewardClaimed = reply<readonly [code: number, funcId: number]>(16817522);
