import type { GrowthFace } from "../ride/growth";
import { RANK, SKINS } from "./functions";

/** How the pages of ranks and skins know the spirit companion. */
export const companion: GrowthFace = {
  name: "通灵",
  prefix: "psychic",
  rankFuncID: RANK,
  skinFuncID: SKINS,
  rideAdFuncID: RANK,
  /** Lets the spirit skill be cast by itself. */
  settingRpID: 3,
  shareType: 9,
  sprintWindow: 901602,
  setsWindow: 433,
};
