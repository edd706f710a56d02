import { SprintRankModel } from "./SprintRankModel";
import type { RankPlace } from "./springRankItem";

const PLACES = 20;

/** All places of a type, whether somebody holds them or not. */
export const rankPlaces = (type: number): RankPlace[] =>
  Array.from({ length: PLACES }, (_, i) => {
    return SprintRankModel.instance.getInfoByRank(type, i + 1) ?? [i + 1, null, null, null, null];
  });
