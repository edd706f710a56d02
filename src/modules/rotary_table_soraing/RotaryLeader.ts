/*
 * Shows one place of the weekly points ranking: its badge, the player's name and up to two
 * rewards. The name comes from the ranking last received, the rewards from the configuration, so
 * these appear even while the place is empty.
 */
import { RankEmailCfg } from "../config/RankEmailCfg";
import { PlayerRankingModel } from "../rankingList/PlayerRankingModel";
import { showRankPlace } from "../widgets/showRankPlace";
import { RotaryTableItemUI } from "./ui/wheelViews";
import { WEEK_POINTS } from "./wheels";

const THIS_SERVER = 0;

/** One of the first places of this week's points. */
export class RotaryLeader extends RotaryTableItemUI {
  show(place: number): void {
    const rows = PlayerRankingModel.instance.getRanksByType(WEEK_POINTS, THIS_SERVER) ?? [];
    const rewards = RankEmailCfg.instance.getRankItem(WEEK_POINTS, place);
    showRankPlace(place, this.rankImg, this.txtRank);
    // A row holds its place at index 4 and the name at index 2; places count from 1.
    this.playername.text = rows.find((row) => row[4] === place)?.[2] ?? "虚位以待...";
    for (const [i, slot] of [this.reward1, this.reward2].entries()) {
      const reward = rewards[i];
      slot.visible = reward !== undefined;
      if (reward) slot.dataSource = [reward[0], reward[1], 0, null];
    }
  }
}
