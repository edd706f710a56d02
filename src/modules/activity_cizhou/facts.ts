import { NO_RANKING, type Ranking } from "../main/Ranking";

/** The city's challenge, wave after wave. */
export const cityWavesFacts = { onSceneStart: (): void => {} };

/** The ranking of several servers. Others ask `rankFacts`. */
export const cityRankFacts = { ranking: (): Ranking => NO_RANKING };
