/*
 * Shows a victory graded in stars, then its rewards and a hint about the month card. The stars
 * strike one after another before the rest comes in. A first tap during this only completes the
 * entrance; a later one outside rewards and card leaves the copy, as does the countdown.
 */
import { GlobalData } from "../../base/GlobalData";
import type { PointerInfo } from "../../engine/stage/PointerInfo";
import { Easing } from "../../engine/time/Tween";
import { formatItemData } from "../common/items";
import type { Ending } from "../dungeon/messages";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { monthCardFacts } from "../monthCard/facts";
import { leaveFor } from "./resultWindows";
import { PetWinViewUI } from "./ui/PetWinViewUI";

const CARD = 40;
const STAMP_MS = 240;

/** How well a copy was cleared, in stars, and what that has brought. A tap beside it leads out. */
export class PetWinView extends PetWinViewUI {
  /**
   * Set on each press and read by the click that follows it, so a tap is judged by what its own
   * press has done.
   */
  private hasHurried = false;

  protected override initialize(): void {
    super.initialize();
    this.closeOnSide = true;
    this.txtTitle.text = "胜利";
    this.gradeTitle.setData("通关评级");
    this.rewardTitle.setData("获得奖励如下");
    this.on("click", this, this.tapped);
    this.lblMonthCard.on("click", null, leaveFor, [CARD]);
  }

  protected override setOpenParam(param: readonly [Ending] | null): void {
    if (!param) return;
    const [[, rewards, [stars = 0]]] = param;
    const hasCard = monthCardFacts.isOwned();
    // The offer needs both the function to be open and a window to lead to; otherwise neither
    // offer nor active label is shown.
    const sellsCard = FuncOpenModel.instance.getFuncIsOpen(CARD) && GlobalData.getWindowConfigByFuncId(CARD) !== null;
    this.lblMonthActive.visible = hasCard;
    this.goMonth.visible = !hasCard && sellsCard;
    this.rewardTitle.visible = rewards.length > 0;
    this.spAward.setData(formatItemData(rewards));
    // Must come before the stars, since `enter` finishes the running entrance and begins a new
    // one.
    this.enter([this.gradeTitle, this.starBox]);
    for (const [i, star] of [this.star1, this.star2, this.star3].entries()) {
      // With 2 stars the third is hidden and takes no time in the entrance.
      star.visible = i < stars;
      if (star.visible) {
        this.entrance.bring(star, { alpha: 0, scaleX: 3, scaleY: 3 }, STAMP_MS, Easing.Quadratic.In).pause(STAMP_MS);
      }
    }
    // Appends to the same entrance, so these parts wait for the last star's pause.
    this.bringIn([this.rewardTitle, this.spAward, this.goMonth, this.lblMonthActive]);
  }

  override close(type?: string): void {
    // A tap beside the dialog must leave the copy, not merely close the window. `LeavingResult`
    // closes without a type when leaving, so this doesn't call itself again.
    if (type === "side") this.leave();
    else super.close(type);
  }

  protected override hurry(): void {
    // Has to be read before the base class finishes the entrance, after which it would be over in
    // any case.
    this.hasHurried = !this.entrance.isOver;
    super.hurry();
  }

  protected override showSeconds(seconds: number): void {
    this.tip.text = `点击空白处关闭(${seconds})`;
  }

  /** The tap that hurries the stars doesn't leave, too. */
  private tapped({ target }: PointerInfo): void {
    const isBeside = !this.spAward.contains(target) && !this.goMonth.contains(target);
    if (isBeside && !this.hasHurried) this.leave();
  }
}
