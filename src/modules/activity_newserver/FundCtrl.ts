/*
 * For each fund, setup subscribes to its state and claim replies; the other methods send the
 * matching requests. A state reply goes to FundModel, while a claim reply is passed on by its code
 * for a notice.
 */
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { codeDispose } from "../notice/noticeError";
import { FundModel } from "./FundModel";
import { funds, type KnownFund } from "./funds";

/** Speaks with the server of what is paid for once and brings something for days. */
export class FundCtrl extends BaseCtrl {
  static get instance(): FundCtrl {
    return BaseCtrl.single(FundCtrl);
  }

  override setup(): void {
    // The state message doesn't name its fund, so each closure keeps the one it was subscribed
    // for.
    for (const fund of funds) {
      Channel.instance
        .subscribe(fund.state, this, (told) => FundModel.instance.update(fund, told))
        .subscribe(fund.claimed, this, ([code]) => codeDispose(code, "领取成功"));
    }
  }

  override requstData(): void {
    for (const fund of funds) this.ask(fund);
  }

  ask({ ask }: KnownFund): void {
    Channel.instance.publish(ask);
  }

  claim({ claim }: KnownFund, day: number): void {
    Channel.instance.publish(claim, [day]);
  }
}
