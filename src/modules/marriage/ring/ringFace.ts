import type { GrowthFace } from "../../ride/growth";

export const RING_RANK = 401;
export const RING_SKINS = 404;

/** How the pages of ranks and skins know the couple's ring. */
export const ringFace: GrowthFace = {
  name: "缘戒",
  prefix: "ring",
  rankFuncID: RING_RANK,
  skinFuncID: RING_SKINS,
  rideAdFuncID: RING_RANK,
  settingRpID: 0,
  shareType: 12,
  sprintWindow: 2486,
  setsWindow: 0,
};
