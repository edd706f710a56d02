import { int, none, reply, request, tuple } from "../../net/message";

export const askTalentPacks = request(2139454, none);
/** What is on offer; a kind that isn't listed has nothing left. */
export const talentPacks = reply<readonly [packs: readonly (readonly [kind: number, packId: number])[]]>(16819518);
export const buyTalentPack = request(2139455, tuple(int));
export const talentPackBought = reply<readonly [code: number]>(16819519);
