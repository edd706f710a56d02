import type { RunningRank } from "../sprint_rank/facts";

export const soaringRankFacts = { running: (): RunningRank | null => null };
