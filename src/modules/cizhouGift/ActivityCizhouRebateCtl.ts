/*
 * Connects the draw rebates with the server: it asks for them, claims them and passes the replies
 * on. A claim's result goes to codeDispose alone, so the model learns of a claimed row from the
 * next rebate message.
 */
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { codeDispose } from "../notice/noticeError";
import { ActivityCizhouRebateModel } from "./ActivityCizhouRebateModel";
import { askRebate, claimRebate, type Rebate, rebate, rebateClaimed } from "./messages";

export class ActivityCizhouRebateCtl extends BaseCtrl {
  static get instance(): ActivityCizhouRebateCtl {
    return BaseCtrl.single(ActivityCizhouRebateCtl);
  }

  override setup(): void {
    Channel.instance
      .subscribe(rebate, this, (info: Rebate) => ActivityCizhouRebateModel.instance.updatePnlInfo(info))
      .subscribe(rebateClaimed, this, ([code]: readonly [code: number]) => codeDispose(code, "领取成功"));
  }

  activityRebateInfoReq(): void {
    Channel.instance.publish(askRebate);
  }

  /**
   * Claims a single row, named by its id in operation_rebate.
   */
  claim(rowId: number): void {
    Channel.instance.publish(claimRebate, [rowId]);
  }
}
