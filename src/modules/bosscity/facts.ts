import { noBossMaps } from "../bossMaps/BossMaps";

/** The ancient boss city. */
export const bossCityFacts = noBossMaps();
