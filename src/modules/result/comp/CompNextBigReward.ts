/*
 * Tells how many floors are left until the big reward and shows its picture if one is given.
 */
import { formatHtmlStrByColor } from "../../common/htmlTexts";
import type { CompNextBigRewardVO } from "../resultData";
import { CompNextBigRewardUI } from "../ui/CompNextBigRewardUI";

const PICTURE = 104;

/** How far the next big reward is. */
export class CompNextBigReward extends CompNextBigRewardUI {
  setData({ floors, picture }: CompNextBigRewardVO): void {
    this.floorsTxt.style.fontSize = 24;
    this.floorsTxt.style.align = "center";
    this.floorsTxt.innerHTML = `再通关${formatHtmlStrByColor("#ffd592", `${floors}层`)}可获得大奖`;
    this.rewardImg.visible = picture !== "";
    this.rewardImg.skin = picture;
    // Adds to the present height, so it relies on `setData` being called once for each component.
    if (picture) this.height += PICTURE;
  }
}
