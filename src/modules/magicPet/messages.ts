import { int, none, reply, request, tuple } from "../../net/message";
import type { AttrPair } from "../../utils/attr/attributes";

/** Points above 0: it can be activated or raised now; level 0: it isn't active yet. */
export type PetSkill = readonly [skill: number, level: number, points: number];
/** An appearance with its level. */
export type PetLook = readonly [showId: number, level: number];
export type RefineLine = readonly [kind: number, level: number];

export type FeedPart = readonly [level: number, experience: number, skills: readonly PetSkill[] | null];
export type RankPart = readonly [
  star: number,
  blessing: number,
  unused: number,
  skills: readonly PetSkill[],
  power: number,
];
export type IllusionPart = readonly [owned: readonly PetLook[], power: number, attrs: readonly AttrPair[]];
export type RefinePart = readonly [lines: readonly RefineLine[], power: number, attrs: readonly AttrPair[]];
export type CirclePart = readonly [
  power: number,
  attrs: readonly AttrPair[],
  owned: readonly PetLook[],
  /** 0 while none is shown. */
  shown: number,
];

/** All that the server knows of a player's spirit pet. */
export type PetRecord = readonly [
  feed: FeedPart,
  rank: RankPart,
  illusions: IllusionPart,
  refine: RefinePart,
  circles: CirclePart,
  /** The appearance that it goes about in. */
  shown: number,
];

type Code = readonly [code: number];

export const askPet = request(2138652, none);
/** Also comes by itself after every change. */
export const petRecord = reply<PetRecord>(16818716);
export const feed = request(2138653, none);
export const fed = reply<Code>(16818717);
export const advance = request(2138654, tuple(int));
export const advanced = reply<Code>(16818718);
export const refine = request(2138655, tuple(int));
export const refined = reply<Code>(16818719);
export const raiseCircle = request(2138656, tuple(int));
export const circleRaised = reply<readonly [code: number, skinId: number]>(16818720);
export const showCircle = request(2138657, tuple(int));
export const circleShown = reply<readonly [code: number, skinId: number]>(16818721);
/** Skills are known by their classes here. */
export const raisePetSkill = request(2138658, tuple(int));
export const petSkillRaised = reply<readonly [code: number, skillClass: number]>(16818722);
