/*
 * Draws one line of a ranking list, either a taken place or a free one. Setting dataSource just
 * stores the row; the drawing is done in setData, which picks the value column by whether
 * LilianModel says that teams are ranked.
 */
import { LilianModel } from "../lilian/LilianModel";
import { PlayerModel } from "../player/PlayerModel";
import type { RankRow } from "../rankingList/messages";
import { showRankPlace } from "../widgets/showRankPlace";
import { ThreeWorldsRankItemUI } from "../widgets/ui/ThreeWorldsRankItemUI";

const [TEAM_VALUE, OWN_VALUE] = [4, 5];

/** A place in the ranking of a copy, of teams or of single players. */
export class TeamBattleRankItem extends ThreeWorldsRankItemUI {
  /** Also without anybody: the place is free then. */
  override get dataSource(): unknown {
    return this.data;
  }

  override set dataSource(row: unknown) {
    this.data = row;
  }

  override setData(data: unknown): void {
    super.setData(data);
    const row = data as RankRow | null;
    // Comes before the return for free places, so that they show their number too. The index
    // starts at 0, the places at 1.
    showRankPlace(this.index + 1, this.rankImg, this.rankTxt);
    this.notplaylisttxt.visible = !row;
    this.havePlayerBox.visible = row !== null;
    if (!row) return;
    const isTeam = LilianModel.instance.isTeamRank();
    this.nameTxt.text = row[2];
    this.damageTxt.text = `${row[isTeam ? TEAM_VALUE : OWN_VALUE]}`;
    if (!isTeam) return;
    // Only a team ranking marks the player's own row by colour. Both colours are set, so an item
    // reused for another row doesn't keep the old one.
    this.nameTxt.color = this.damageTxt.color = row[0] === PlayerModel.instance.actorId ? "#ffd592" : "#ffffff";
  }
}
