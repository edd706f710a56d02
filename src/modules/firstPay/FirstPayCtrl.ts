import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { orderRefused, signedOrder } from "../recharge/messages";
import { getRechargeSignReply, refuseOrder } from "../recharge/pay";

export class FirstPayCtrl extends BaseCtrl {
  static get instance(): FirstPayCtrl {
    return BaseCtrl.single(FirstPayCtrl);
  }

  override setup(): void {
    Channel.instance.subscribe(signedOrder, this, getRechargeSignReply).subscribe(orderRefused, this, refuseOrder);
  }
}
