import { RankPlacesAlert } from "../rankingList/RankPlacesAlert";

/** Everybody who has climbed this week. */
export class TeamAcientRankDialog extends RankPlacesAlert {
  protected readonly rankType = 53;
  protected readonly words = ["通关", "累计通关", "层"] as const;
}
