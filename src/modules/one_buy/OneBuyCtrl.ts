/*
 * Asks the server for the packs, hands each list to OneBuyModel and sends claims by pack id. The
 * reply to a claim goes to codeDispose alone, so the states in the model change only when a list
 * arrives.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { codeDispose } from "../notice/noticeError";
import { askOnePacks, claimOnePack, onePackClaimed, onePacks } from "./messages";
import { OneBuyModel } from "./OneBuyModel";

export class OneBuyCtrl extends BaseCtrl {
  static get instance(): OneBuyCtrl {
    return BaseCtrl.single(OneBuyCtrl);
  }

  override setup(): void {
    Channel.instance
      .subscribe(onePacks, this, ([packs]) => OneBuyModel.instance.updateInfo(packs))
      .subscribe(onePackClaimed, this, ([code]) => codeDispose(code, "领取成功"));
    // The red points also depend on which functions are shown, so they are worked out again from
    // the packs already held.
    GlobalData.dispatcher.on("FUNC_OPEN_UPDATE", this, () => OneBuyModel.instance.checkRP());
  }

  override requstData(): void {
    Channel.instance.publish(askOnePacks);
  }

  getLoginRewardReward(id: number): void {
    Channel.instance.publish(claimOnePack, [id]);
  }
}
