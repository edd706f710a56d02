/*
 * Links the server's messages on paid levels to VipModel. Setup registers the open condition and
 * subscribes, requstData asks for the first state, and the claim methods only send: the answers
 * come back through the subscriptions.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { registerOpenCondition } from "../funcOpen/openConditions";
import { noticeError } from "../notice/noticeError";
import { raiseVip } from "../vip_new/raiseVip";
import {
  askPrivileges,
  askVip,
  claimVipDay,
  claimVipLevel,
  privileges,
  privilegesChanged,
  type VipState,
  vip,
  vipChanged,
  vipDayClaimed,
  vipLevelClaimed,
} from "./messages";
import { VipModel } from "./VipModel";

/** Conditions of functions that ask for a paid level. */
const SVIP_REACHED = 5;

export class VipCtrl extends BaseCtrl {
  static get instance(): VipCtrl {
    return BaseCtrl.single(VipCtrl);
  }

  override setup(): void {
    // Functions with this condition open by vipLevel, read anew at each check.
    registerOpenCondition(SVIP_REACHED, {
      reached: () => VipModel.instance.vipLevel,
      text: (level) => `SVIP${level}开启`,
    });
    Channel.instance
      .subscribe(vip, this, (state) => VipModel.instance.updateVipInfo(state))
      .subscribe(vipChanged, this, this.changed)
      .subscribe(vipLevelClaimed, this, ([code]) => {
        // Code 0 means that the claim worked, so open pages are told to refresh; other codes
        // become a notice.
        if (code === 0) GlobalData.dispatcher.event("VIP_GET_REWARD");
        else noticeError(code);
      })
      .subscribe(vipDayClaimed, this, ([code]) => noticeError(code));
    // The full answer and later changes carry rows of the same form, so one handler serves both.
    for (const id of [privileges, privilegesChanged]) {
      Channel.instance.subscribe(id, this, ([rows]) => VipModel.instance.updatePrivilegeInfo(rows));
    }
    GlobalData.dispatcher.on("FUNC_OPEN_UPDATE", this, () => VipModel.instance.checkHasRP());
  }

  override requstData(): void {
    Channel.instance.publish(askPrivileges);
    Channel.instance.publish(askVip);
  }

  getVipReward(level: number): void {
    Channel.instance.publish(claimVipLevel, [level]);
  }

  getVipDayReward(): void {
    Channel.instance.publish(claimVipDay);
  }

  private changed(state: VipState): void {
    // Read before the update, which overwrites the level. Until isKnown is set there is nothing to
    // compare with, so the first state doesn't count as a rise.
    const { isKnown, vipLevel } = VipModel.instance;
    VipModel.instance.updateVipInfo(state);
    if (isKnown && state[0] !== vipLevel) raiseVip();
  }
}
