import { NO_RANKING, type Ranking } from "../main/Ranking";

/** The ranking by points that follows the sprints. Others ask `rankFacts`. */
export const soaringRankFacts = { ranking: (): Ranking => NO_RANKING };
