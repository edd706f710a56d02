/** An art's class: branch × 1000 + slot × 10 + place. Place 0 is the slot's own art, the others are linked to it. */
const [KNOWLEDGE, SCIENCE] = [1, 2];

export const SLOTS = [1, 2, 3, 4, 5, 6] as const;

const branchOf = (art: number): number => Math.floor(art / 1000);
/** From 0. */
export const slotOf = (art: number): number => Math.floor((art % 100) / 10) - 1;

/** Other features teach skills of this branch too; theirs have higher numbers. */
const isInSlot = (art: number): boolean => branchOf(art) === KNOWLEDGE && art % 1000 < 70 && art % 1000 >= 10;
export const isKnowledge = (art: number): boolean => isInSlot(art) && art % 10 === 0;
export const isLinked = (art: number): boolean => isInSlot(art) && art % 10 !== 0;
export const isScience = (art: number): boolean => branchOf(art) === SCIENCE;

/** A role learns these by itself: [art, from this level of the role]. */
export const knowledgeArts = [
  [1010, 3],
  [1020, 8],
  [1030, 14],
  [1040, 20],
  [1050, 28],
  [1060, 36],
] as const;
export const scienceArts = [
  [2010, 25],
  [2020, 35],
  [2030, 45],
  [2040, 55],
] as const;

export const artId = (slot: number): number => KNOWLEDGE * 1000 + (slot + 1) * 10;
