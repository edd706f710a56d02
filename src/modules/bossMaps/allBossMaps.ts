import { bossCityFacts } from "../bosscity/facts";
import { sixkarmaFacts } from "../sixkarmacopy/facts";
import type { BossMaps } from "./BossMaps";

export const allBossMaps: readonly BossMaps[] = [bossCityFacts, sixkarmaFacts];

/** Those to which a boss or a place to gather at belongs. */
export const mapsOfUnit = (id: number): BossMaps | undefined => allBossMaps.find((maps) => maps.hasUnit(id));
