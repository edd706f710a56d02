import { int, listOf, none, reply, request, tuple } from "../../net/message";
import type { AttrPair } from "../../utils/attr/attributes";
import type { TalentEntry } from "../companion/messages";
import type { RankRecord, SkinRecord } from "../ride/messages";

/** State 0 is under way, 1 waits to be claimed, 2 is claimed. */
export type TaskRecord = readonly [id: number, progress: number, state: number];
export type GodSoulEntry = readonly [
  /** The look of the skin whose soul it is. */
  crestId: number,
  slot: number,
  level: number,
  /** Items fed towards the next level. */
  count: number,
  power: number,
  attrs: readonly AttrPair[],
];
export type ArtefactRecord = readonly [id: number, tier: number, level: number, power: number];
export type FormationRecord = readonly [id: number, level: number];

/** All that the server knows of a player's spirit companion. */
export type PsychicInfo = readonly [
  rank: RankRecord,
  skins: readonly SkinRecord[],
  /** 0 while the companion shows itself as its rank has made it. */
  shown: number,
  power: number,
  attrs: readonly AttrPair[],
  tasks: readonly TaskRecord[],
  talents: readonly TalentEntry[],
  godSouls: readonly GodSoulEntry[],
  talentPoints: number,
  artefacts: readonly ArtefactRecord[],
  formations: readonly FormationRecord[],
];

const REQUESTS = 2138752;
const REPLIES = 16818816;

export const askPsychic = request(REQUESTS, none);
/** Comes at the login and when the last task is claimed, not after single changes. */
export const psychicInfo = reply<PsychicInfo>(REPLIES);

export const rankUp = request(REQUESTS + 1, tuple(int, int));
export type RankedUp = readonly [code: number, rank: RankRecord];
export const rankedUp = reply<RankedUp>(REPLIES + 1);

/** Activates a skin or gives it one more star; awakening names the items of the fragments that it may take. */
export const addSkin = request(REQUESTS + 2, tuple(int, listOf(int, 100)));
/** A refused request answers with what there is; null for nothing. */
export type SkinAdded = readonly [code: number, showId: number, skin: SkinRecord | null];
export const skinAdded = reply<SkinAdded>(REPLIES + 2);

export const showSkin = request(REQUESTS + 3, tuple(int));
export type SkinShown = readonly [code: number, showId: number];
export const skinShown = reply<SkinShown>(REPLIES + 3);

export const refineSkin = request(REQUESTS + 4, tuple(int, int));
export type SkinRefined = readonly [code: number, showId: number, skin: SkinRecord | null];
export const skinRefined = reply<SkinRefined>(REPLIES + 4);

export const raiseTalent = request(REQUESTS + 5, tuple(int));
export type TalentRaised = readonly [
  code: number,
  slotId: number,
  level: number,
  /** The talent points that are left. */
  points: number,
  power: number,
  skill: readonly number[],
];
export const talentRaised = reply<TalentRaised>(REPLIES + 5);

export const resetTalents = request(REQUESTS + 6, tuple(int));
export type TalentsReset = readonly [code: number, group: number, points: number];
export const talentsReset = reply<TalentsReset>(REPLIES + 6);

export const raiseGodSoul = request(REQUESTS + 7, tuple(int, int));
export type GodSoulRaised = readonly [code: number, crestId: number, slot: number, level: number, count: number];
export const godSoulRaised = reply<GodSoulRaised>(REPLIES + 7);

export const claimTask = request(REQUESTS + 8, tuple(int));
export type TaskClaimed = readonly [code: number, taskId: number];
export const taskClaimed = reply<TaskClaimed>(REPLIES + 8);

export const raiseArtefact = request(REQUESTS + 9, tuple(int));
export type ArtefactRaised = readonly [code: number, artefact: ArtefactRecord | null];
export const artefactRaised = reply<ArtefactRaised>(REPLIES + 9);

export const raiseFormation = request(REQUESTS + 10, tuple(int));
export type FormationRaised = readonly [code: number, formation: FormationRecord | null];
export const formationRaised = reply<FormationRaised>(REPLIES + 10);

/** What the companion gives in all; comes before the answer to what has changed it. */
export const psychicPower = reply<readonly [power: number, attrs: readonly AttrPair[]]>(REPLIES + 11);
