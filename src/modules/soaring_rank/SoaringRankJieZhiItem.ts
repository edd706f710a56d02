/*
 * Draws one row of EndedRankDialog. The row gets only place, kind and type and fetches holder and
 * rewards through endedRankings, so it fits any ranking registered there.
 */
import { fillSlots } from "../item/fillSlots";
import { PlayerModel } from "../player/PlayerModel";
import { showRankPlace } from "../widgets/showRankPlace";
import { endedRankings } from "./endedRankings";
import { type EndedPlace, SoaringRankJieZhiItemUI } from "./ui/SoaringRankJieZhiItemUI";

/** A place of a ranking that has ended. */
export class SoaringRankJieZhiItem extends SoaringRankJieZhiItemUI {
  override setData(place: EndedPlace | null): void {
    super.setData(place);
    // A row without data ends here.
    if (!place) return;
    const [rank, kind, type] = place;
    const ranking = endedRankings.get(kind);
    const holder = ranking?.holderOf(type, rank);
    const rewards = ranking?.rewardsOf(type, rank) ?? [];
    showRankPlace(rank, this.rankImg, this.rankTxt);
    this.nameTxt.text = holder?.name ?? "虚位以待";
    this.nameTxt.color = holder ? "#ffffff" : "#b8bfc9";
    // A vacant place has no id to match, so the mark stays hidden.
    this.img_self.visible = holder?.id === PlayerModel.instance.actorId;
    fillSlots([this.reward1, this.reward2], rewards);
  }
}
