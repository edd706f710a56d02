/*
 * Connects the carnival's messages with CarnivalModel. setup listens to the replies of both
 * editions, while requests take their message from the model, which picks the edition that runs.
 * After a successful purchase, claim or exchange the data is asked for again rather than changed
 * here. The rebate has messages of its own and is also asked for every hour.
 */
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { codeDispose } from "../notice/noticeError";
import { CarnivalModel } from "./CarnivalModel";
import { askRebate, claimRebate, editions, rebate, rebateClaimed } from "./messages";

const HOUR = 3_600_000;
const LATER_EDITION = 902446;

/** Speaks with the server of both editions of the carnival; what players do goes to the one that runs. */
export class CarnivalCtrl extends BaseCtrl {
  static get instance(): CarnivalCtrl {
    return BaseCtrl.single(CarnivalCtrl);
  }

  override setup(): void {
    const model = () => CarnivalModel.instance;
    for (const edition of editions) {
      // Makes a handler for one kind of reply. codeDispose gets each code with the words for
      // success; only code 0 asks for fresh data, and from the edition that replied.
      const done =
        (words: string) =>
        ([code]: readonly [code: number]): void => {
          codeDispose(code, words);
          if (code === 0) Channel.instance.publish(edition.ask);
        };
      Channel.instance
        .subscribe(edition.data, this, (told) => model().UpdateCarnivalData(edition.data, told))
        .subscribe(edition.sourceChanged, this, () => Channel.instance.publish(edition.ask))
        .subscribe(edition.packBought, this, done("购买成功"))
        .subscribe(edition.taskClaimed, this, done("领取成功"))
        .subscribe(edition.boxExchanged, this, done("兑换成功"));
    }
    Channel.instance
      .subscribe(rebate, this, (told) => model().updateRebate(told))
      .subscribe(rebateClaimed, this, ([code]) => codeDispose(code, "领取成功"));
    GlobalData.dispatcher.on("FUNC_OPEN_UPDATE", this, (ids) => {
      // A change of this function can switch the edition that the model picks, so the data of the
      // one now running has to be fetched.
      if (ids.includes(LATER_EDITION)) this.ReqCarnivalData();
    });
    timer.every(HOUR, this, this.reqNewCarnivalRebateData);
  }

  override requstData(): void {
    this.ReqCarnivalData();
    this.reqNewCarnivalRebateData();
  }

  override dispose(): void {
    // Ends the hourly request, which setup registered with this object as its owner.
    timer.clearOwner(this);
  }

  ReqCarnivalData(): void {
    // messages is read at each call and not stored, so a request after a switch goes to the right
    // edition.
    Channel.instance.publish(CarnivalModel.instance.messages.ask);
  }

  ReqGetGiftPackAward(id: number): void {
    Channel.instance.publish(CarnivalModel.instance.messages.buyPack, [id]);
  }

  ReqGetTaskAward(id: number): void {
    Channel.instance.publish(CarnivalModel.instance.messages.claimTask, [id]);
  }

  ReqGetWuBoxAward(id: number): void {
    Channel.instance.publish(CarnivalModel.instance.messages.exchangeBox, [id]);
  }

  reqNewCarnivalRebateData(): void {
    Channel.instance.publish(askRebate);
  }

  reqGiveNewCarnivalRebate(): void {
    Channel.instance.publish(claimRebate);
  }
}
