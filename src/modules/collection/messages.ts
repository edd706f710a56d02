import { int, none, reply, request, tuple } from "../../net/message";
import type { AttrPair } from "../../utils/attr/attributes";

/** Stars count from 1. */
export type CollectionRecord = readonly [
  showId: number,
  star: number,
  power: number,
  refines: readonly (readonly [type: number, level: number])[],
];

/** What lies in a place for appraisals. */
export const SlotState = { waiting: 0, running: 1, done: 2 } as const;

/** Without an item the place is empty; the end is 0 unless its appraisal runs. */
export type SlotRecord = readonly [state: number, unused: 0, itemId: number, end: number];

export type OwnedCollections = readonly [
  unused: 0,
  records: readonly CollectionRecord[],
  power: number,
  /** Null: as it was. */
  attrs: readonly AttrPair[] | null,
];

export type CollectionData = readonly [
  owned: OwnedCollections,
  slots: readonly SlotRecord[],
  unused2: 0,
  unused3: 0,
  unused4: 0,
  appraisal: readonly [level: number, speedMs: number],
];

export const askCollections = request(2107649, none);
export const collections = reply<CollectionData>(16793857);
/** Activates a collectible or gives it one more star. */
export const raiseCollection = request(2107650, tuple(int));
export const collectionRaised = reply<readonly [code: number, showId: number]>(16793858);

export const addToAppraise = request(2107651, tuple(int));
export const addedToAppraise = reply<readonly [code: number]>(16793859);
export const claimAppraisal = request(2107652, tuple(int));
export const appraisalClaimed = reply<readonly [code: number]>(16793861);
export const speedUpAppraisal = request(2107653, tuple(int));
export const appraisalSpedUp = reply<readonly [code: number]>(16793860);
export const raiseAppraisalLevel = request(2107655, none);
export const appraisalLevelRaised = reply<readonly [code: number]>(16793863);

/** Claims all treasure boxes that an effect of a function has filled. */
export const claimFunctionEffect = request(2110466, tuple(int, int));
export const functionEffectClaimed = reply<readonly [code: number, funcId: number, effectId: number]>(16795394);
