import { GlobalData } from "../../base/GlobalData";
import { BaseCtrl } from "../common/BaseCtrl";
import { BIND_PHONE, BindPhoneModel } from "./BindPhoneModel";

export class BindPhoneCtrl extends BaseCtrl {
  static get instance(): BindPhoneCtrl {
    return BaseCtrl.single(BindPhoneCtrl);
  }

  override setup(): void {
    // Another account may have logged in.
    BindPhoneModel.instance.resetBindStatus();
    GlobalData.dispatcher.on("FUNC_OPEN_UPDATE", this, this.functionsChanged);
    GlobalData.dispatcher.on("ON_ACTIVITY_DAILYREWARD", this, this.rewardsChanged);
  }

  private functionsChanged(ids: readonly number[]): void {
    BindPhoneModel.instance.updateFunction(ids);
  }

  /** With the phone bound and its reward taken, the entry has nothing left to offer. */
  private rewardsChanged(): void {
    if (BindPhoneModel.instance.hasBindPhone()) BindPhoneModel.instance.updateFunction([BIND_PHONE]);
  }
}
