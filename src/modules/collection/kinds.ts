/*
 * Describes the three kinds of collectibles and finds the kind of a group by arithmetic, not by a
 * stored link.
 */
import type { RedPoint } from "../../base/GameEvents";
/** Under which functions the collectibles of each kind have their effects. */
export const _openAttrId = 386;
export const _openAwardId = 397;
export const _openPecuId = 386;

/** Four groups of collectibles that share a window. */
export interface CollectionKind {
  readonly title: string;
  readonly windowId: number;
  readonly funcId: number;
  readonly effectFuncId: number;
  readonly redPoint: RedPoint;
}

export const GROUPS_OF_KIND = 4;

/**
 * The order carries meaning: the place of a row decides which four groups belong to it.
 */
export const kinds = [
  {
    title: "藏品",
    windowId: 901451,
    funcId: 386,
    effectFuncId: _openAttrId,
    redPoint: "collectionAttrRP",
  },
  {
    title: "荣誉藏品",
    windowId: 901452,
    funcId: 397,
    effectFuncId: _openAwardId,
    redPoint: "collectionAwardRP",
  },
  {
    title: "珍稀藏品",
    windowId: 901453,
    funcId: 901453,
    effectFuncId: _openPecuId,
    redPoint: "collectionPecuRP",
  },
] as const satisfies readonly CollectionKind[];

/**
 * Groups 1 to 4 give index 0, 5 to 8 give 1 and 9 to 12 give 2; 0 gives -1 and 13 gives 3, both
 * undefined.
 */
export const kindOf = (group: number): CollectionKind | undefined => kinds[Math.floor((group - 1) / GROUPS_OF_KIND)];

/**
 * The literal type lets the name fit the red point keys declared by pattern.
 */
export const groupRedPoint = (group: number) => `collectionGroup${group}RP` as const;

export const APPRAISAL = 901455;
export const APPRAISAL_LEVEL = 39610;
