import { GlobalData } from "../../base/GlobalData";
import { escapeHtml } from "../../engine/html/escapeHtml";
import { CommonRankAlert } from "../common/CommonRankAlert";
import { formatItemData } from "../common/items";
import { RankEmailCfg } from "../config/RankEmailCfg";
import { PlayerModel } from "../player/PlayerModel";
import { PlayerRankingCtrl } from "../rankingList/PlayerRankingCtrl";
import { PlayerRankingModel } from "../rankingList/PlayerRankingModel";

const [PLAYERS, THIS_SERVER, PLACES] = [53, 0, 50];

/** Everybody who has climbed this week, and what his place brings. */
export class TeamAcientRankDialog extends CommonRankAlert {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "RANK_UPDATE", this, this.update);
  }

  override onOpened(): void {
    super.onOpened();
    this.update();
    PlayerRankingCtrl.instance.getRank(PLAYERS, THIS_SERVER);
  }

  private update(): void {
    const rows = PlayerRankingModel.instance.getRanksByType(PLAYERS, THIS_SERVER) ?? [];
    const own = rows.find(([id]) => id === PlayerModel.instance.actorId);
    const places = RankEmailCfg.instance.getRankListData(PLAYERS, rows, 1, Math.min(PLACES, Math.max(rows.length, 10)));
    const list = places.map(([rank, entry, { rewards, rankCondition }]) => ({
      rank,
      name: entry ? escapeHtml(entry[2]) : "虚位以待",
      score: entry ? `${entry[5]}层` : `${rankCondition}层上榜`,
      rewardList: formatItemData(rewards),
      isOwn: !!entry && entry === own,
    }));
    const place = `我的排名：${own?.[4] ?? "未上榜"}`;
    const score = `累计通关：${own?.[5] ?? 0}层`;
    this.setOpenParam(CommonRankAlert.GetItemVO(0, 0, 0, place, list, 0, 0, 0, score, "排名", "玩家", "通关"));
  }
}
