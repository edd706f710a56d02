/*
 * Lists a wheel's milestones with their rewards, progress and claim buttons. The opener passes a
 * function that returns the wheel, and each refresh reads the wheel's model through it. A claim
 * only sends a request; the rows change when the wheel's update event arrives.
 */
import { GlobalData } from "../../base/GlobalData";
import type { ClaimState } from "../widgets/Claimable";
import { RotaryTableRewardRankAlertUI } from "./ui/wheelViews";
import { soaringWheel, type WheelKind } from "./wheels";

/** What the points of a treasure wheel bring. */
export class RotaryRewardAlert extends RotaryTableRewardRankAlertUI {
  private wheelOf: () => WheelKind = soaringWheel;

  private get wheel(): WheelKind {
    return this.wheelOf();
  }

  /** Without a word it is the first wheel. */
  protected override setOpenParam(param: readonly [wheelOf: () => WheelKind] | null): void {
    if (param) [this.wheelOf] = param;
  }

  override onOpened(): void {
    super.onOpened();
    this.tipTxt.text = this.wheel.tip;
    this.refresh();
    this.list.scrollToTop();
  }

  protected override addListeners(): void {
    super.addListeners();
    // Listens to both wheels, as either may be shown. An update of the other one just draws the
    // same rows again.
    for (const event of ["ROTARYTABLE_SOARING_UPDATE", "ROTARYTABLE_JIUZHOU_UPDATE"] as const) {
      this.addAutoListener(GlobalData.dispatcher, event, this, this.refresh);
    }
  }

  private refresh(): void {
    const { model, ctrl, milestones } = this.wheel;
    // Progress stops at the need: with 130 points a milestone of 100 shows 100 of 100.
    this.list.rows = milestones.map(({ grade, need, rewards }) => ({
      id: grade,
      rewards,
      text: `积分达到${need}可领取`,
      progress: [Math.min(model.score, need), need],
      state: model.getRewardStart(grade) as ClaimState,
      claim: () => ctrl.GetDuobaoReward(grade),
    }));
  }
}
