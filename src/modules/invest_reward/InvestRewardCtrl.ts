/*
 * Links the investment messages of the server with the model. Both info replies replace the
 * model's whole state, while the replies to buying and claiming only show a notice. Nothing is
 * marked as bought or claimed here, so the display follows the next info.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { codeDispose, noticeError } from "../notice/noticeError";
import { InvestRewardModel } from "./InvestRewardModel";
import * as messages from "./messages";

export class InvestRewardCtrl extends BaseCtrl {
  static get instance(): InvestRewardCtrl {
    return BaseCtrl.single(InvestRewardCtrl);
  }

  override setup(): void {
    // A function, so that each message finds the present model even after the instance has been
    // replaced.
    const model = (): InvestRewardModel => InvestRewardModel.instance;
    for (const id of [messages.investments, messages.investmentsChanged]) {
      Channel.instance.subscribe(id, this, (told: messages.Investments) => model().updateInfo(told));
    }
    Channel.instance
      .subscribe(messages.invested, this, ([code]) => codeDispose(code, "投资成功"))
      .subscribe(messages.returnClaimed, this, ([code]) => noticeError(code));
    // VIP level and money both decide whether a plan can be bought, so the red points are worked
    // out again when either changes.
    for (const event of ["VIP_UPDATE", "PLAYER_UPDATE_MONEY"] as const) {
      GlobalData.dispatcher.on(event, this, () => model().investRewardPRState());
    }
  }

  override requstData(): void {
    Channel.instance.publish(messages.askInvestments);
  }

  getBuyInvestReward(plan: number): void {
    Channel.instance.publish(messages.invest, [plan]);
  }

  getInvestReward(rowId: number): void {
    Channel.instance.publish(messages.claimReturn, [rowId]);
  }
}
