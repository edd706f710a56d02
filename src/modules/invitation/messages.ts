import { int, none, reply, request, tuple } from "../../net/message";

type Code = readonly [code: number];

/** How often the gift was claimed, when the next share counts, and whether it can be claimed now. */
export type InviteGift = readonly [times: number, cooldownMs: number, state: number];
export const askInviteGift = request(2104564, none);
export const inviteGift = reply<InviteGift>(16785128);
export const friendInvited = request(2104565, none);
export const claimInviteGift = request(2104566, none);
export const inviteGiftClaimed = reply<Code>(16785130);

export type InviteAward = readonly [awardId: number, state: number, progress: number];
export const askInviteAwards = request(2110721, none);
export const inviteAwards = reply<readonly [awards: readonly InviteAward[]]>(16795649);
export const claimInviteAward = request(2110722, tuple(int));
export const inviteAwardClaimed = reply<Code>(16795650);
/** Who has come by an invitation is known now. */
export const inviterKnown = reply<Code>(16795651);
export const sharedToday = request(2110724, none);

/** What suitors can buy. */
export const buyMarriageGift = request(2113547, tuple(int));
export const marriageGiftBought = reply<Code>(16801803);
