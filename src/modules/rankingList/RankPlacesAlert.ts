/*
 * Builds a list of places with names, values and rewards for a ranking of the own server, leaving
 * the rank type and the wording to subclasses. Opening draws what the model holds and then asks
 * for fresh data, and RANK_UPDATE draws again.
 */
import { GlobalData } from "../../base/GlobalData";
import { escapeHtml } from "../../engine/html/escapeHtml";
import { CommonRankAlert } from "../common/CommonRankAlert";
import { formatItemData } from "../common/items";
import { RankEmailCfg } from "../config/RankEmailCfg";
import { PlayerModel } from "../player/PlayerModel";
import { PlayerRankingCtrl } from "./PlayerRankingCtrl";
import { PlayerRankingModel } from "./PlayerRankingModel";

const THIS_SERVER = 0;
const [LEAST, MOST] = [10, 50];

/** Who leads a ranking of this server, and what his place brings. */
export abstract class RankPlacesAlert extends CommonRankAlert {
  protected abstract readonly rankType: number;
  /** What is ranked, what the player has of it, and its unit. */
  protected abstract readonly words: readonly [column: string, own: string, unit: string];

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "RANK_UPDATE", this, this.update);
  }

  override onOpened(): void {
    super.onOpened();
    this.update();
    PlayerRankingCtrl.instance.getRankWithOwn(this.rankType, THIS_SERVER);
  }

  /**
   * Runs for a RANK_UPDATE of other rankings too, and reads its own rank type from the model
   * either way.
   */
  private update(): void {
    const { rankType } = this;
    const [column, ownWord, unit] = this.words;
    const rows = PlayerRankingModel.instance.getRanksByType(rankType, THIS_SERVER) ?? [];
    // Gives [0, 0] while the model's last own rank is of another ranking; place 0 reads 未上榜.
    const [ownPlace, ownValue] = PlayerRankingModel.instance.ownIn(rankType);
    // 3 rows give 10 places, 30 give 30 and 80 give 50.
    const count = Math.min(MOST, Math.max(rows.length, LEAST));
    // A place without an entry shows the value needed to get on the list instead of a score.
    const list = RankEmailCfg.instance
      .getRankListData(rankType, rows, 1, count)
      .map(([rank, entry, { rewards, rankCondition }]) => ({
        rank,
        name: entry ? escapeHtml(entry[2]) : "虚位以待",
        score: entry ? `${entry[5]}${unit}` : `${rankCondition}${unit}上榜`,
        rewardList: formatItemData(rewards),
        isOwn: entry?.[0] === PlayerModel.instance.actorId,
      }));
    const place = `我的排名：${ownPlace || "未上榜"}`;
    const score = `${ownWord}：${ownValue}${unit}`;
    this.setOpenParam(CommonRankAlert.GetItemVO(0, 0, 0, place, list, 0, 0, 0, score, "排名", "玩家", column));
  }
}
