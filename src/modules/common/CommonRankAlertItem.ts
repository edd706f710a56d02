/*
 * Draws one row of the ranking: background, place, name, score and rewards. Each call of setData
 * fills the same row again, so it sets every part that depends on the data, and the reward list
 * changes its place, scale and width with the number of rewards.
 */
import { BaseItem } from "../item/BaseItem";
import type { ItemRecord } from "../player/messages";
import { CustomList } from "../widgets/CustomList";
import { showRankPlace } from "../widgets/showRankPlace";
import { CommonRankAlertItemUI, type RankRow } from "./ui/CommonRankAlertUI";

/** One reward stands in the middle of its column; three are smaller, so that all of them show. */
const places = { one: [495, 0.8], two: [452, 0.8], more: [440, 0.64] } as const;
const [SLOT, EDGE] = [100, 640];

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
    this.rankbg.skin = row.isOwn ? "common/img_paihang_jin.png" : "common/img_paihang_hong.png";
    showRankPlace(row.rank, this.rankImg, this.txtRank);
    this.txtScore.text = row.score ? String(row.score) : "";
    this.htmlName.innerHTML = row.name;
    const { length } = row.rewardList;
    // No reward at all is laid out like one.
    const [x, scale] = places[length > 2 ? "more" : length > 1 ? "two" : "one"];
    // The box is centred by its scaled height: a slot of 100 at 0.8 takes 80 of the row.
    this.rewardBox.pos(x, (this.height - SLOT * scale) / 2).scale(scale, scale);
    // The width is in the box's own units, so the room up to 640 is divided by the scale. Two
    // rewards get (640 - 452) / 0.8 = 235, three get (640 - 440) / 0.64 = 312.5.
    this.rewards.width = (EDGE - x) / scale;
    this.rewards.datas = row.rewardList;
  }
}
