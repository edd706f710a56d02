/*
 * Draws a row of the ranking: an image for ranks 1 to 3, the name or band, and two slots with the
 * daily reward.
 */
import { ArenaCfg } from "../config/ArenaCfg";
import { fillSlots } from "../item/fillSlots";
import { NAMED, type RankBand } from "./rankBands";
import { JiuMenArenaRankItemUI } from "./ui/JiuMenArenaRankItemUI";

export class JiuMenArenaRankItem extends JiuMenArenaRankItemUI {
  override setData(band: RankBand | null): void {
    super.setData(band);
    if (!band) return;
    const { rank, name } = band;
    this.rankImg.visible = rank <= NAMED;
    if (rank <= NAMED) this.rankImg.skin = `common/icon_paihang_No${rank}.png`;
    this.nameTxt.text = name;
    // A band is looked up by its first rank, so 第4-10名 shows the reward of rank 4.
    fillSlots([this.item1, this.item2], ArenaCfg.instance.getCfgByRank(rank)?.day ?? []);
  }
}
