import { NO_RANKING, type Ranking } from "../main/Ranking";

/** The ranking by power of the server's first weeks. Others ask `rankFacts`. */
export const sprintRankFacts = {
  ranking: (): Ranking => NO_RANKING,
  /** Asks the server how it stands. */
  ask: (): void => {},
};
