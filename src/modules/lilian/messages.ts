import { bool, int, none, reply, request, tuple } from "../../net/message";

export type MergeState = readonly [sceneType: number, isMerged: boolean];

/** Whether a fight in this kind of copy spends all attempts that are left, for so many times the reward. */
export const askMergeFight = request(2110218, tuple(int));
export const setMergeFight = request(2110217, tuple(int, bool));
export const mergeFightSet = reply<readonly [code: number, ...state: MergeState]>(16795145);
/** Answers the question, and comes when the state has changed. */
export const mergeFight = reply<MergeState>(16795146);

/** How a trial goes: what it has brought so far, and how far a row of successes has come. */
export const trialGoesOn = reply<readonly [score: number, step: number]>(16818341);

/** The partner trial: levels passed, those whose big award waits, and what the last victory has brought. */
export type PartnerTrial = readonly [
  finished: number,
  unused: number,
  awards: readonly number[],
  rewards: readonly (readonly [itemId: number, count: number])[],
];
export const askPartnerTrial = request(2106626, none);
/** Claims all awards that wait in the group of a level. */
export const claimPartnerAward = request(2106625, tuple(int, int));
export const partnerTrial = reply<readonly [state: PartnerTrial]>(16787202);

/** The sky-eye trial. The stages are those cleared inside the next difficulty. */
export type SkyEye = readonly [
  cleared: number,
  unused: number,
  attempts: number,
  left: number,
  stages: readonly number[],
];
export const skyEye = reply<readonly [state: SkyEye]>(16787458);
/** Who was the first to kill a boss of the sky eye. */
export type FirstKill = readonly [
  mapId: number,
  level: number,
  unused: number,
  name: string,
  headIcon: number,
  headFrame: number,
  occ: number,
];
export const firstKills = reply<readonly [unused: number, records: readonly FirstKill[]]>(16818347);
