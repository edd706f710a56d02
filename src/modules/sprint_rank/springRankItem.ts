import { showRankPlace } from "../widgets/showRankPlace";
import { ThreeWorldsRankItemUI } from "../widgets/ui/ThreeWorldsRankItemUI";
import type { RankNode } from "./messages";

/** A place that nobody holds has nothing but its number. */
export type RankPlace = RankNode | readonly [place: number, null, null, null, null];

/** A place in the whole list of a sprint. */
export class springRankItem extends ThreeWorldsRankItemUI {
  override setData(place: unknown): void {
    super.setData(place);
    if (!place) return;
    const [rank, name, power] = place as RankPlace;
    showRankPlace(rank, this.rankImg, this.rankTxt);
    this.nameTxt.text = power ? (name ?? "") : "虚位以待...";
    this.nameTxt.color = power ? "#ffffff" : "#b8bfc9";
    this.damageTxt.text = power ? `${power}` : "";
  }
}
