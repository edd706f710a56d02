/*
 * Links the free VIP messages to VipNewModel: both state messages update it, while a claim's
 * answer only raises an event or shows an error.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { noticeError } from "../notice/noticeError";
import { vipFacts } from "../vip/facts";
import { askFreeVip, claimFreeVip, type FreeVipState, freeVip, freeVipChanged, freeVipClaimed } from "./messages";
import { raiseVip } from "./raiseVip";
import { VipNewModel } from "./VipNewModel";

export class VipNewCtrl extends BaseCtrl {
  static get instance(): VipNewCtrl {
    return BaseCtrl.single(VipNewCtrl);
  }

  override setup(): void {
    Channel.instance
      .subscribe(freeVip, this, (state) => VipNewModel.instance.UpdateVipFInfo(state))
      .subscribe(freeVipChanged, this, this.changed)
      .subscribe(freeVipClaimed, this, ([code]) => {
        if (code === 0) GlobalData.dispatcher.event("VIPF_GET_REWARD");
        else noticeError(code);
      });
    // The red dot also depends on whether the function is open, so it is worked out again here.
    GlobalData.dispatcher.on("FUNC_OPEN_UPDATE", this, () => VipNewModel.instance.setRP());
  }

  override requstData(): void {
    Channel.instance.publish(askFreeVip);
  }

  GetVipFReward(level: number): void {
    Channel.instance.publish(claimFreeVip, [level]);
  }

  private changed(state: FreeVipState): void {
    // Read before the update, which overwrites both. The show plays only if an earlier state was
    // known, the level differs and there is no paid level.
    const { isKnown, vipLevel } = VipNewModel.instance;
    VipNewModel.instance.UpdateVipFInfo(state);
    if (isKnown && state[0] !== vipLevel && vipFacts.vipLevel() === 0) raiseVip();
  }
}
