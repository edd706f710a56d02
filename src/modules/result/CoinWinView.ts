/*
 * Shows a victory's score beside the better of that score and the former best, then the rewards.
 * The icon next to both numbers is taken from the first reward, and the parts then come in through
 * the entrance that the base class keeps.
 */
import { formatItemData, setCurrencyIconSmall } from "../common/items";
import { bigNumToString } from "../common/numbers";
import type { Ending } from "../dungeon/messages";
import { CoinWinViewUI } from "./ui/CoinWinViewUI";

const GAP = 16;

/** What a trial has brought, beside the best that the player has ever reached. */
export class CoinWinView extends CoinWinViewUI {
  protected override setOpenParam(param: readonly [Ending] | null): void {
    if (!param) return;
    const [[, rewards, [score = 0, best = 0]]] = param;
    // Without rewards this is 0, which hides both icons.
    const currency = rewards[0]?.[0] ?? 0;
    for (const image of [this.coinImg1, this.coinImg2]) {
      image.visible = currency > 0;
      if (currency) setCurrencyIconSmall(image, currency);
    }
    this.txtTitle.text = "胜利";
    this.coinTxt1.text = bigNumToString(score);
    this.coinTxt2.text = bigNumToString(Math.max(score, best));
    // Only a strictly higher score counts: 120 against 100 shows the mark and 120 twice, while 100
    // against 100 shows none.
    this.recordImg.visible = score > best;
    // Needs the text set above, since the mark stands right after its width.
    this.recordImg.x = this.coinTxt1.x + this.coinTxt1.width + GAP;
    this.rewardTitle.setData("获得奖励如下");
    this.rewardTitle.visible = rewards.length > 0;
    this.spAward.setData(formatItemData(rewards));
    this.enter([this.scoreBox, this.rewardTitle, this.spAward]);
  }
}
