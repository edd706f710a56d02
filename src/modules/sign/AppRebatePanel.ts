/*
 * Shows what share of the recharged amount comes back as ingots and score, and lets the player
 * claim it. The figures are worked out on opening and again whenever the recharge info changes.
 * Claiming just sends the request through SignCtrl.
 */
import { GlobalData } from "../../base/GlobalData";
import { BlendCfg } from "../config/BlendCfg";
import { WindowManager } from "../core/WindowManager";
import { BOUND_INGOT } from "../player/currencies";
import { RechargeModel } from "../recharge/RechargeModel";
import { SignCtrl } from "./SignCtrl";
import { AppRebateViewUI } from "./ui/AppRebateViewUI";

const SCORE = 96350001;
const [SCORE_SHARE, INGOT_SHARE] = [360005, 360006];
const STORE = 75;

/** Part of what was paid comes back to who plays in the app. */
export class AppRebatePanel extends AppRebateViewUI {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "UPDATE_RECHARGE_INFO", this, this.updateView);
    this.addAutoListener(this.rewardBtn, "click", this, () => SignCtrl.instance.claimRebate());
    this.addAutoListener(this.storeBtn, "click", this, () => WindowManager.instance.openByActionId(STORE));
  }

  override onOpened(): void {
    if (this.titleTxt) this.titleTxt.text = "充值返利";
    super.onOpened();
    this.updateView();
  }

  private updateView(): void {
    // The table gives a percentage and the result is rounded up: 15 percent of 150 is 22.5 and
    // becomes 23. A missing parameter counts as 0.
    const shareOf = (param: number): number =>
      Math.ceil((RechargeModel.instance._amount * (BlendCfg.instance.getIntParam(param)?.[0] ?? 0)) / 100);
    const [ingots, score] = [shareOf(INGOT_SHARE), shareOf(SCORE_SHARE)];
    this.goldItem.dataSource = [BOUND_INGOT, ingots, 0, null];
    this.scoreItem.dataSource = [SCORE, score, 0, null];
    this.rewardRP.visible = ingots > 0 || score > 0;
    // Follows the red point, so the button can be pressed exactly when there is something to
    // claim.
    this.rewardBtn.disabled = !this.rewardRP.visible;
  }
}
