/*
 * Draws one place of the mirror's ranking from its rank, the player's row if there is one, and the
 * rewards of that rank. Places nobody holds are drawn too, so the row may be undefined while rank
 * and rewards are still shown.
 */
import type { RankPlace } from "../config/RankEmailCfg";
import { fillSlots } from "../item/fillSlots";
import type { RankRow } from "../rankingList/messages";
import { partsText, totalText } from "./scoreTexts";
import { GutongjingRankItemUI } from "./ui/GutongjingRankItemUI";

export type MirrorPlace = RankPlace<RankRow>;
/**
 * Up to this rank a picture shows the place; rank 3 has a picture and no number, rank 4 the
 * reverse.
 */
const PICTURES = 3;

/** A place of the ranking from the second on. */
export class GutongjingRankItem extends GutongjingRankItemUI {
  protected override initialize(): void {
    super.initialize();
    for (const line of [this.dataTex, this.desTex]) Object.assign(line.style, { color: "#b8bfc9", fontSize: 18 });
  }

  override setData(place: MirrorPlace | null): void {
    super.setData(place);
    if (!place) return;
    const [rank, row, { rewards }] = place;
    this.rankImg.visible = rank <= PICTURES;
    // Cleared for later ranks, so that a reused item does not keep an old picture.
    this.rankImg.skin = rank <= PICTURES ? `common/icon_paihang_No${rank}.png` : "";
    this.rankTex.text = rank > PICTURES ? `${rank}` : "";
    this.nameTex.text = row?.[2] ?? "";
    this.dataTex.innerHTML = row ? totalText(row) : "虚位以待";
    // An empty place keeps its rewards but hides the parts of the score, since partsText needs a
    // row.
    this.desTex.visible = row !== undefined;
    if (row) this.desTex.innerHTML = partsText(row);
    fillSlots([this.reward1, this.reward2, this.reward3], rewards);
  }
}
