/*
 * Draws one place of a ranking from a triple of rank type, place and server type. The triple
 * carries no player: setData looks him up in PlayerRankingModel by that place, so a redraw picks
 * up whatever rows the model holds by then. The category has to come in beforehand through
 * setExternalData, as setData stops after the base call without it.
 */
import { showCard } from "../chat/showCard";
import { pownerNumToString } from "../common/numbers";
import type { RankSign } from "../config/rankTables";
import { showRankPlace } from "../widgets/showRankPlace";
import { PlayerRankingModel } from "./PlayerRankingModel";
import { checkShowPower, groundOf, hasEra, showRankCom, updateRankText } from "./rankDisplay";
import { PlayerRankingItemUI } from "./ui/PlayerRankingItemUI";

/** One place of a ranking, taken or not. */
export class PlayerRankingItem extends PlayerRankingItemUI {
  private category: RankSign | null = null;
  /**
   * 0 while the place is vacant; the head that would pass it to showCard is hidden then.
   */
  private actorId = 0;

  protected override initialize(): void {
    super.initialize();
    this.compHead.on("click", this, () => showCard(this.actorId));
  }

  override setExternalData(category: RankSign | null): void {
    this.category = category;
  }

  /**
   * The triple [1, 4, 0] finds the row whose place is 4. With no such row the vacant text shows,
   * and head, name and value stay hidden.
   */
  override setData(data: typeof this.data): void {
    super.setData(data);
    const { category } = this;
    if (!data || !category) return;
    const [rankType, place, serverType] = data;
    this.groundImg.skin = groundOf(place);
    showRankPlace(place, this.medalImg, this.placeTxt);
    const row = PlayerRankingModel.instance.getRanksByTypeAndMingCi(rankType, place, serverType);
    this.actorId = row?.[0] ?? 0;
    this.vacantTxt.visible = !row;
    this.compHead.visible = this.nameTxt.visible = !!row;
    const showsPower = checkShowPower(category);
    this.powerBox.visible = !!row && showsPower;
    this.eraBox.visible = this.descTxt.visible = false;
    if (!row) return;
    const [, occ, name, svip, , value, vip, frame, icon] = row;
    this.nameTxt.text = name;
    this.compHead.setHeadIcon(icon, occ);
    this.compHead.setHeadBg(frame);
    this.compHead.setVip(vip, svip);
    if (showsPower) this.powerTxt.text = pownerNumToString(value);
    else if (hasEra(rankType)) showRankCom(this.eraBox, category, row, false);
    else updateRankText(this.descTxt, category, row);
  }
}
