/*
 * Shows one place of the ranking, with its medal or number and its name.
 */
import { PlayerModel } from "../player/PlayerModel";
import { showRankPlace } from "../widgets/showRankPlace";
import type { Place } from "./messages";
import { XZLLPaihangbangItemUI } from "./ui/XZLLPaihangbangItemUI";

export class NineRankItem extends XZLLPaihangbangItemUI {
  override setData(place: Place | null): void {
    super.setData(place);
    if (!place) return;
    const [id, , name, , rank] = place;
    // The player's own row is told by id, not by name, and gets another background and a white
    // name.
    const isOwn = id === PlayerModel.instance.actorId;
    this.item_BG.skin = isOwn ? "common/img_paihang_jin.png" : "common/img_paihang_hong.png";
    showRankPlace(rank, this.RANK_ICON, this.RANK_TXT);
    this.player_NAME.text = name;
    this.player_NAME.color = isOwn ? "#ffffff" : "#ffd592";
  }
}
