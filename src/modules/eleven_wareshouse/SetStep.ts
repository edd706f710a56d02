/*
 * Offers the step that a set's level allows: activating it, claiming its reward, or nothing more
 * once it is finished. `show` keeps the ids of the row, and the click handlers, registered once,
 * read them at the click. Until `show` has run, both ids are 0.
 */
import type { SetLevel } from "../config/ElevenWarehouseCfg";
import { WindowManager } from "../core/WindowManager";
import { ElevenWarehouseModel } from "./ElevenWarehouseModel";
import { FINISHED, READY, REWARD_WAITS } from "./messages";
import { SetStepUI } from "./ui/SetStepUI";

const REWARDS = 441;

export class SetStep extends SetStepUI {
  private setId = 0;
  private keyId = 0;

  protected override addListeners(): void {
    super.addListeners();
    const model = ElevenWarehouseModel.instance;
    this.addAutoListener(this.prewBtn, "click", this, () => WindowManager.instance.openDialog(REWARDS, this.setId));
    this.addAutoListener(this.rewardBtn, "click", this, () => model.net_RewaredByGroup(this.setId));
    this.addAutoListener(this.activeBtn, "click", this, () => model.net_Active(this.keyId));
  }

  show({ Id, keyId }: SetLevel): void {
    const state = ElevenWarehouseModel.instance.getRewardState(keyId);
    this.setId = Id;
    this.keyId = keyId;
    this.complete.visible = state === FINISHED;
    this.rewardBtn.visible = state === REWARD_WAITS;
    // One of the three is visible at a time. While members are still being lit, it is this button,
    // but disabled and without its red point.
    this.activeBtn.visible = !this.complete.visible && !this.rewardBtn.visible;
    this.activeBtn.disabled = state !== READY;
    this.activeRP.visible = state === READY;
  }
}
