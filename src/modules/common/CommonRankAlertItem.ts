import { BaseItem } from "../item/BaseItem";
import type { ItemRecord } from "../player/messages";
import { CustomList } from "../widgets/CustomList";
import { showRankPlace } from "../widgets/showRankPlace";
import { CommonRankAlertItemUI, type RankRow } from "./ui/CommonRankAlertUI";

/** One reward stands in the middle of its column. */
const [ONE_X, MORE_X] = [495, 452];

export class CommonRankAlertItem extends CommonRankAlertItemUI {
  private readonly rewards = CustomList.create("h", 0, 0, 226, 100, BaseItem, 5) as CustomList<ItemRecord>;

  protected override initialize(): void {
    super.initialize();
    this.rewardBox.addChild(this.rewards);
    const { style } = this.htmlName;
    style.fontFamily = "SimHei";
    style.fontSize = 22;
    style.color = "#ffffff";
    style.align = "center";
    style.valign = "middle";
    style.leading = 5;
    style.lineHeight = 26;
    style.wordWrap = false;
  }

  override setData(row: RankRow | null): void {
    super.setData(row);
    if (!row) return;
    showRankPlace(row.rank, this.rankImg, this.txtRank);
    this.txtScore.text = row.score ? String(row.score) : "";
    this.htmlName.innerHTML = row.name;
    this.rewards.datas = row.rewardList;
    this.rewardBox.x = row.rewardList.length > 1 ? MORE_X : ONE_X;
  }
}
