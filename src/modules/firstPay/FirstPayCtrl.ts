import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { noticeError } from "../notice/noticeError";
import { exchanged, signedOrder } from "../recharge/messages";
import { getRechargeSignReply } from "../recharge/pay";

export class FirstPayCtrl extends BaseCtrl {
  static get instance(): FirstPayCtrl {
    return BaseCtrl.single(FirstPayCtrl);
  }

  override setup(): void {
    Channel.instance.subscribe(signedOrder, this, getRechargeSignReply).subscribe(exchanged, this, sayWhy);
  }
}

const sayWhy = ([code]: readonly [code: number]): void => noticeError(code);
