/*
 * Fills in a general ranking page for the wave ranking: the rows and the player's own value come
 * from the ranking model, the end time from the activity's model.
 */
import { CrossRankPage } from "../activity_cizhou/CrossRankPage";
import { WindowManager } from "../core/WindowManager";
import type { RankRow } from "../rankingList/messages";
import { PlayerRankingCtrl } from "../rankingList/PlayerRankingCtrl";
import { PlayerRankingModel } from "../rankingList/PlayerRankingModel";
import { ActivityBossCityModel } from "./ActivityBossCityModel";
import { WAVES_RANK } from "./places";
import { percent } from "./showFirst";

const CHALLENGE = 2710112;

/** Who has come furthest today, and what the places bring. */
export class ActivityBossCityRank extends CrossRankPage {
  protected readonly title = "试炼排行";
  protected readonly rankType = WAVES_RANK;
  protected readonly valueName = "今日最高波数";

  protected get end(): number {
    return ActivityBossCityModel.instance.getEndTime();
  }

  /**
   * An empty list stands in while the model has no rows for this ranking.
   */
  protected override get ranked(): readonly RankRow[] {
    return PlayerRankingModel.instance.getRanksByType(WAVES_RANK, 0) ?? [];
  }

  protected override get ownValue(): number {
    return PlayerRankingModel.instance.ownIn(WAVES_RANK)[1];
  }

  /**
   * Asks with the same type and the same 0 that ranked reads with; change one without the other
   * and the answer isn't found.
   */
  protected override ask(): void {
    PlayerRankingCtrl.instance.getRankWithOwn(WAVES_RANK, 0);
  }

  /**
   * The bonus is the tenth entry of the row, a share: 0.05 reads +5.000%.
   */
  protected override detailOf([, , , , , , , , , bonus]: RankRow): string {
    return `（伤害加成${percent(bonus)}）`;
  }

  protected override jump(): void {
    WindowManager.instance.open(CHALLENGE);
  }
}
