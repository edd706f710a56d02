/*
 * Draws one band of the ranking with its name and up to two daily rewards.
 */
import { bigNumToString } from "../common/numbers";
import { ArenaCfg } from "../config/ArenaCfg";
import { NAMED, type RankBand } from "./rankBands";
import { ArenaRankItemUI } from "./ui/ArenaRankItemUI";

export class ArenaRankItem extends ArenaRankItemUI {
  override setData(band: RankBand | null): void {
    super.setData(band);
    if (!band) return;
    const { rank, name } = band;
    this.rankImg.visible = rank <= NAMED;
    // Ranks beyond NAMED hide the picture and leave its skin alone, so no picture is asked for
    // under their number.
    if (rank <= NAMED) this.rankImg.skin = `common/icon_paihang_No${rank}.png`;
    this.nameTxt.text = name;
    // The rewards are those of the band's rank; a missing one blanks its text, which clears what
    // the row showed before.
    const [first, second] = ArenaCfg.instance.getCfgByRank(rank)?.day ?? [];
    this.awardTxt1.text = first ? bigNumToString(first[1]) : "";
    this.awardTxt2.text = second ? bigNumToString(second[1]) : "";
  }
}
