/*
 * Offers an immediate revival for a price, shown in green or red by whether the player can pay. A
 * click checks the money again, closes the dialog and sends the paid request.
 */
import { SceneCtrl } from "../../../game/scene/SceneCtrl";
import { getPropCountById } from "../../common/costs";
import { EffectCfg } from "../../config/EffectCfg";
import { WindowManager } from "../../core/WindowManager";
import { noticeError } from "../../notice/noticeError";
import { BOUND_INGOT } from "../../player/currencies";
import type { CompData } from "../../result/CommonResultDlgVO";
import { FIRST_ROW, type ReviveComp } from "../ReviveComp";
import { ReviveCompReviveUI } from "../ui/ReviveCompReviveUI";

const INVINCIBLE = 3201001;
const NOT_ENOUGH = 12016;
const REVIVE_WINDOW = 52;
const PAID = 1;

export class ReviveCompRevive extends ReviveCompReviveUI implements ReviveComp<CompData["ReviveCompRevive"]> {
  private cost = 0;

  protected override initialize(): void {
    super.initialize();
    this.reviveBtn.on("click", this, this.revive);
  }

  getLayer(): number {
    return FIRST_ROW;
  }

  setData([cost, isInvincible]: CompData["ReviveCompRevive"]): void {
    // Must be set before canPay is read two lines below.
    this.cost = cost;
    this.costTxt.text = `${cost}`;
    this.costTxt.color = this.canPay ? "#2be45e" : "#ef432c";
    // The effect's time is in milliseconds: 3000 is shown as 3. A missing effect gives 0.
    const seconds = (EffectCfg.instance.getCfgById(INVINCIBLE)?.time ?? 0) / 1000;
    this.effectTxt.text = isInvincible > 0 ? `原地复活且无敌${seconds}秒` : "原地立即复活";
  }

  private get canPay(): boolean {
    // Having exactly the price is enough.
    return getPropCountById(BOUND_INGOT) >= this.cost;
  }

  private revive(): void {
    // The money may have changed since the colour was chosen.
    if (!this.canPay) {
      noticeError(NOT_ENOUGH);
      return;
    }
    // Closed before the server answers; ReviveCtrl opens the question again if it refuses in time.
    WindowManager.instance.close(REVIVE_WINDOW);
    SceneCtrl.instance.reqRevive(PAID);
  }
}
