/*
 * Carries once-only rewards and small stored strings between the server channel and
 * OnceRewardModel. Setup subscribes to the three replies and then asks for the current list; the
 * reply handlers write into the model, whose setters raise the update event. A successful draw of
 * an id in the offers table also shows a notice, and closes the window and function named there.
 */
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { noticeError } from "../notice/noticeError";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import * as messages from "./messages";
import { OnceRewardModel } from "./OnceRewardModel";

const CLOSED = 2;

/** What a claimed reward leaves behind: the window that offered it, and the function that led there. */
const offers: Readonly<Record<number, { readonly window?: number; readonly func?: number }>> = {
  46001: { window: 364, func: 228 },
  46002: { window: 365, func: 229 },
  46003: {},
};

export class OnceRewardCtrl extends BaseCtrl {
  static get instance(): OnceRewardCtrl {
    return BaseCtrl.single(OnceRewardCtrl);
  }

  override setup(): void {
    Channel.instance
      .subscribe(messages.onceRewards, this, this.getOnceRewardReply)
      .subscribe(messages.rewardDrawn, this, this.drawOnceRewardReply)
      .subscribe(messages.valueStored, this, this.setOnceRewardDataReply);
    // Comes after the subscriptions, so that the answer finds its handler in place.
    this.getOnceReward();
  }

  getOnceReward(): void {
    Channel.instance.publish(messages.askOnceRewards);
  }

  drawOnceReward(id: number): void {
    Channel.instance.publish(messages.drawReward, [id]);
  }

  /**
   * The message takes the value first and the id second, the reverse of the parameters here.
   */
  setOnceRewardData(id: number, data: string): void {
    Channel.instance.publish(messages.storeValue, [data, id]);
  }

  /**
   * The two assignments raise ONCE_REWARD_UPDATE twice, the first time before the new values are
   * in place.
   */
  private getOnceRewardReply([claimed, values]: readonly [readonly number[], readonly messages.StoredValue[]]): void {
    OnceRewardModel.instance.gotAwardIds = claimed;
    OnceRewardModel.instance.datas = values;
  }

  /**
   * A nonzero code leaves the model as it was. Id 46001 closes window 364, is recorded, and sets
   * function 228 to CLOSED; 46003 names neither window nor function, so it gets the notice and the
   * record; an id outside the table is only recorded.
   */
  private drawOnceRewardReply([id, code]: readonly [id: number, code: number]): void {
    if (code !== 0) {
      noticeError(code);
      return;
    }
    const offer = offers[id];
    if (offer) SystemNoticeManager.instance.addNotice("领取成功");
    if (offer?.window) WindowManager.instance.close(offer.window);
    OnceRewardModel.instance.drawOnceRewardReply(id);
    if (offer?.func) FuncOpenModel.instance.setActionOpen(offer.func, CLOSED);
  }

  private setOnceRewardDataReply([id, value, code]: readonly [id: number, value: string, code: number]): void {
    if (code === 0) OnceRewardModel.instance.setOnceRewardDataReply(id, value);
  }
}
