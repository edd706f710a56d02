/*
 * Shows a defeat with what was still won and the ways to grow stronger. Titles and colours are set
 * once, the lists at each opening.
 */
import { formatItemData } from "../common/items";
import type { Ending } from "../dungeon/messages";
import { nextSteps } from "./nextSteps";
import { LoseViewUI } from "./ui/LoseViewUI";

/** A copy is lost: what would help the next time. */
export class LoseView extends LoseViewUI {
  protected override initialize(): void {
    super.initialize();
    // Also makes `enter` choose the falling title instead of the striking one.
    this.lookDefeated();
    this.txtTitle.text = "失败";
    this.rewardTitle.setData("获得奖励");
  }

  protected override setOpenParam(param: readonly [Ending] | null): void {
    if (!param) return;
    const [[, rewards]] = param;
    const [hasWays, ways] = nextSteps.getStrongerData();
    this.boxItem.visible = rewards.length > 0;
    this.listReward.setData(formatItemData(rewards));
    // Without any ways their box is hidden, while `compStronger` comes in regardless.
    this.boxOther.visible = hasWays;
    this.conGetWay.setData(ways);
    this.enter([this.boxItem, this.boxOther, this.compStronger]);
  }
}
