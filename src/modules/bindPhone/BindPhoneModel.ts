import { GlobalData } from "../../base/GlobalData";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { PlatParams } from "../../base/platform/PlatParams";
import { Platform } from "../../engine/platform/Platform";
import { ModulesUtil } from "../common/ModulesUtil";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { MainCtrl } from "../main/MainCtrl";

export const BIND_PHONE = 524;
const SHOWN = 1;
const CLOSED = 2;

/** Whether the player is offered to bind a phone to the account. */
export class BindPhoneModel {
  static get instance(): BindPhoneModel {
    return ModulesUtil.getInstance(BindPhoneModel);
  }

  private _hasBind = false;
  /** The host has answered whether a phone is bound. */
  private _hasUpdateBindStatus = false;

  checkShowBindPhone(): boolean {
    if (Platform.isRealWeChat) return !this.hasBindPhone();
    return !DeviceInfoManager.isOnMinigame() && !DeviceInfoManager.isOutVersion() && this.hasReward();
  }

  /** Shows or closes the entry when it is among the functions that have changed. */
  updateFunction(ids: readonly number[]): void {
    if (!ids.includes(BIND_PHONE) || !FuncOpenModel.instance.getFuncIsOpen(BIND_PHONE)) return;
    if (this._hasUpdateBindStatus) {
      FuncOpenModel.instance.setActionOpen(BIND_PHONE, this.checkShowBindPhone() ? SHOWN : CLOSED);
    } else this.updateBindStatus();
  }

  resetBindStatus(): void {
    this._hasBind = this._hasUpdateBindStatus = false;
  }

  hasBindPhone(): boolean {
    return this._hasBind;
  }

  hasReward(): boolean {
    return MainCtrl.instance.checkHasLoginReward(BIND_PHONE);
  }

  updateBindStatus(): void {
    if (Platform.isRealWeChat) PlatParams.sdk?.checkBindPhone((isBound) => this.bindStatusTold(!!isBound));
  }

  /** The host has answered, or has just bound a phone. */
  bindStatusTold(isBound: boolean): void {
    this._hasBind = isBound;
    this._hasUpdateBindStatus = true;
    GlobalData.dispatcher.event("UPDATE_BIND_PHONE_STATUS");
    console.log("updateBindStatus ", isBound);
    this.updateFunction([BIND_PHONE]);
  }
}
