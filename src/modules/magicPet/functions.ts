import { CIRCLE_DOTS } from "./MagicPetModel";

/** The four lines along which the spirit pet grows. */
export const [FEEDING, ADVANCE, REFINING, CIRCLES] = [2, 44, 4, 122] as const;

/** The red points of their screens. */
export const DOTS = {
  [FEEDING]: ["petFeedSkillRP", "petFeedMatRP"],
  [ADVANCE]: ["petRankSkillRP", "petIllusionRP", "petRankMatRP"],
  [REFINING]: ["petRefineMaterialRP"],
  [CIRCLES]: CIRCLE_DOTS,
} as const;
