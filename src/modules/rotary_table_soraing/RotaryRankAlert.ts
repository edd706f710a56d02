import { RankPlacesAlert } from "../rankingList/RankPlacesAlert";
import { WEEK_POINTS } from "./wheels";

/** Who has most points of this week's draws. */
export class RotaryRankAlert extends RankPlacesAlert {
  protected readonly rankType = WEEK_POINTS;
  protected readonly words = ["积分", "本周积分", "分"] as const;
}
