import { TiantiCfg } from "../config/TiantiCfg";
import { showRankPlace } from "../widgets/showRankPlace";
import { type LadderPlace, LadderRankItemUI } from "./ui/LadderRankItemUI";

export class LadderRankItem extends LadderRankItemUI {
  override setData(data: LadderPlace | null): void {
    super.setData(data);
    if (!data) return;
    const [place, holder] = data;
    showRankPlace(place, this.rankImg, this.rankTxt);
    this.nameTxt.text = holder?.[0][1] ?? "虚位以待";
    this.scoreTxt.text = holder ? (TiantiCfg.instance.getCfgById(holder[2])?.name ?? "") : "";
    this.serverTxt.text = holder?.[0][3] ?? "";
  }
}
