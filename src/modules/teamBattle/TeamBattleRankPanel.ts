/*
 * Shows the ranking of one copy, together with the player's own place and value. LilianModel
 * decides which ranking and whether it is one of teams, so that choice has to be made before
 * opening. Opening draws what PlayerRankingModel already holds and then asks for the current
 * ranking; RANK_UPDATE draws again.
 */
import { GlobalData } from "../../base/GlobalData";
import { LilianModel } from "../lilian/LilianModel";
import type { RankRow } from "../rankingList/messages";
import { PlayerRankingCtrl } from "../rankingList/PlayerRankingCtrl";
import { PlayerRankingModel } from "../rankingList/PlayerRankingModel";
import { WAVE_RANK } from "./targets";
import { TeamBattleRankViewUI } from "./ui/TeamBattleRankViewUI";

const [THIS_SERVER, PLACES] = [0, 10];
const TEAM_VALUE = 4;

/** Who has come furthest in a copy. Whoever opens it has said in which. */
export class TeamBattleRankPanel extends TeamBattleRankViewUI {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "RANK_UPDATE", this, this.update);
  }

  override onOpened(): void {
    super.onOpened();
    const isOfWaves = this.type === WAVE_RANK;
    this.awardTxt.text = isOfWaves ? "刷怪波数" : "通关层数";
    this.myDamageTxtTitle.text = isOfWaves ? "我的波数：" : "我的层数：";
    this.update();
    PlayerRankingCtrl.instance.getRankWithOwn(this.type, THIS_SERVER);
  }

  /** Who comes here by the bar below sees the waves. */
  private get type(): number {
    return LilianModel.instance.getRankType() || WAVE_RANK;
  }

  /** Teams have their value where others have their place. */
  private update(): void {
    const rows = PlayerRankingModel.instance.getRanksByType(this.type, THIS_SERVER) ?? [];
    const isTeam = LilianModel.instance.isTeamRank();
    // For teams the value from position 5 is copied to position 4, where TeamBattleRankItem reads
    // it. with() returns a copy, so the rows in the model stay as they are.
    const shown = rows.map((row) => (isTeam ? (row.with(TEAM_VALUE, row[5]) as unknown as RankRow) : row));
    // Fills up to ten places with null, which the items draw as free: 3 rows get 7 of them. With
    // more than ten rows Math.max gives 0, as a negative array length would throw.
    this.list.array = [...shown, ...Array<null>(Math.max(0, PLACES - rows.length)).fill(null)];
    const [place, value] = PlayerRankingModel.instance.ownIn(this.type);
    this.myRankTxt.text = `我的排名：${place || "未上榜"}`;
    this.myDamageTxt.text = `${value}`;
  }
}
