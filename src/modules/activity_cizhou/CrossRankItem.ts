/*
 * Draws one row of the ranking list from the place that the page hands over: rank, name, value and
 * up to four rewards. A place that nobody holds gets a placeholder name in grey and shows what it
 * takes to stand there.
 */
import { bigNumToString } from "../common/numbers";
import { fillSlots } from "../item/fillSlots";
import { showRankPlace } from "../widgets/showRankPlace";
import { type CrossPlace, CrossRankItemUI } from "./ui/CrossRankItemUI";

/** A place of a ranking over all servers, from the second on. */
export class CrossRankItem extends CrossRankItemUI {
  override setData(data: CrossPlace | null): void {
    super.setData(data);
    if (!data) return;
    const [rank, entry, { rewards, rankCondition }] = data.place;
    showRankPlace(rank, this.rankImg, this.rankTex);
    this.nameTex.text = entry?.[2] ?? "虚位以待";
    this.nameTex.color = entry ? "#ffffff" : "#b8bfc9";
    // The default sentence steps in only where asks is undefined; an empty string would be shown
    // as it is.
    const { valueName, detail = "", asks = `${valueName}达${bigNumToString(rankCondition)}上榜` } = data;
    this.rankValue.text = entry ? `${valueName}：${bigNumToString(entry[5])}` : asks;
    this.detailTex.text = detail;
    // Name and value move up from 20 and 54 to make room for a detail below them.
    [this.nameTex.y, this.rankValue.y] = detail ? [10, 41] : [20, 54];
    fillSlots([this.reward1, this.reward2, this.reward3, this.reward4], rewards);
  }
}
