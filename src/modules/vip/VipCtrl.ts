import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { askPrivileges, askVip, privileges, privilegesChanged, type VipState, vip, vipChanged } from "./messages";
import { VipModel } from "./VipModel";

export class VipCtrl extends BaseCtrl {
  static get instance(): VipCtrl {
    return BaseCtrl.single(VipCtrl);
  }

  override setup(): void {
    for (const id of [vip, vipChanged]) {
      Channel.instance.subscribe(id, this, (state: VipState) => VipModel.instance.updateVipInfo(state));
    }
    for (const id of [privileges, privilegesChanged]) {
      Channel.instance.subscribe(id, this, ([rows]) => VipModel.instance.updatePrivilegeInfo(rows));
    }
  }

  override requstData(): void {
    Channel.instance.publish(askPrivileges);
    Channel.instance.publish(askVip);
  }
}
