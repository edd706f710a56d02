/*
 * Draws one six_karma_award entry: its condition with coloured progress, up to four rewards, and
 * one of three marks for taken, claimable or still in progress. All of it is worked out in setData
 * from the count by SixSectsCtrl and the claimed ids in SixSectsModel.
 */
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { formatItemData } from "../common/items";
import { DataCfg } from "../config/DataCfg";
import { SixSectsCtrl } from "./SixSectsCtrl";
import { SixSectsModel } from "./SixSectsModel";
import { SixSectsLevelRewardItemUI } from "./ui/SixSectsLevelRewardItemUI";

const NUMBER = "#ffd592";
const [REACHED, NOT_REACHED] = ["#2be45e", "#f5424f"];

export class SixSectsLevelRewardItem extends SixSectsLevelRewardItemUI {
  protected override initialize(): void {
    super.initialize();
    this.rewardBtn.label = "领取";
    this.htmlTxt.style.fontSize = 24;
    this.htmlTxt.color = "#fff3d6";
  }

  protected override addListeners(): void {
    super.addListeners();
    // The request names no entry: it claims everything reached, not just this row.
    this.addAutoListener(this.rewardBtn, "click", this, () => SixSectsCtrl.instance.reqSixdaoGiveReward());
  }

  override setData(id: number | null): void {
    super.setData(id);
    const row = DataCfg.getCfgById("six_karma_award", id ?? 0);
    // Without a config row the item keeps what it showed before.
    if (!row) return;
    const [needed = 0, level = 0] = row.task;
    const done = SixSectsCtrl.instance.getHunJiNumByLevel(level);
    const isReached = done >= needed;
    const isTaken = SixSectsModel.instance.isLevelRewardGetted(row.id);
    const number = (value: number): string => formatHtmlStrByColor(NUMBER, `${value}`);
    // With 2 of 3 reached this reads (2/3) in the second colour, with 3 of 3 in the first.
    const progress = formatHtmlStrByColor(isReached ? REACHED : NOT_REACHED, `(${done}/${needed})`);
    this.htmlTxt.innerHTML = `${number(needed)}个六势神技等级达到${number(level)}级${progress}`;
    const rewards = formatItemData(row.award);
    for (const [i, slot] of [this.reward1, this.reward2, this.reward3, this.reward4].entries()) {
      // Two rewards fill the first two slots; the others are hidden and emptied.
      slot.visible = i < rewards.length;
      slot.dataSource = rewards[i] ?? null;
    }
    this.imgGet.visible = isTaken;
    // This condition and those beside it exclude each other, so exactly one of the three is
    // visible.
    this.rewardBtn.visible = !isTaken && isReached;
    this.imgIng.visible = !isTaken && !isReached;
  }
}
