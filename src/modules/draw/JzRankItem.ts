import type { RankRow } from "../rankingList/messages";
import { showRankPlace } from "../widgets/showRankPlace";
import { JzRankItemUI } from "./ui/JzRankItemUI";

/** A place of a ranking, which may be free. */
export class JzRankItem extends JzRankItemUI {
  override setData(row: RankRow | null): void {
    super.setData(row);
    showRankPlace(this.index + 1, this.rankImg, this.rankTex);
    this.nameTex.text = row?.[2] ?? "虚位以待···";
    this.dataTex.text = row ? `${row[5]}` : "";
  }

  /** Green for good luck, red for bad. */
  setBg(isGood: boolean): void {
    this.bgImg.skin = `common/img_paihang_${isGood ? "lv" : "hong"}.png`;
  }
}
