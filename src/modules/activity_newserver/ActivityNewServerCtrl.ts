/*
 * Carries the traffic of the new-server activity between the server and two models, one for the
 * mall of goals and goods, one for the gift packs. Replies with state go into a model, which
 * updates its red dots and sends an event for the views. Replies to a purchase hold a result code
 * and are reported to the player.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { codeDispose } from "../notice/noticeError";
import { ActivityNewServerDiamondModel } from "./ActivityNewServerDiamondModel";
import { ActivityNewServerLevelModel } from "./ActivityNewServerLevelModel";
import * as messages from "./messages";

/** Goals, goods and packs of a server's first two weeks. */
export class ActivityNewServerCtrl extends BaseCtrl {
  static get instance(): ActivityNewServerCtrl {
    return BaseCtrl.single(ActivityNewServerCtrl);
  }

  override setup(): void {
    // Looks the model up when a message arrives, not during setup.
    const gifts = () => ActivityNewServerDiamondModel.instance;
    Channel.instance
      .subscribe(messages.newServerMall, this, (told) => ActivityNewServerLevelModel.instance.update(told))
      .subscribe(messages.newServerMallBought, this, ([code]) => codeDispose(code, "领取成功"))
      .subscribe(messages.sprintGifts, this, (told) => gifts().updateInfo(told))
      .subscribe(messages.sprintGiftBought, this, ([code]) => {
        codeDispose(code, "购买成功");
        // The answer brings no new counts, so after a success the packs are asked for again.
        if (code === 0) this.getCumulatepayInfo();
      });
    // Which packs apply depends on the current ranking type, so a change there can alter the
    // free-pack dot.
    GlobalData.dispatcher.on("SPRINT_RANK_UPDATE", this, () => gifts().checkFreeState());
  }

  override requstData(): void {
    this.getCumulatepayInfo();
    this.sprintRankMallReq();
  }

  sprintRankMallReq(): void {
    Channel.instance.publish(messages.askNewServerMall);
  }

  sprintRankMallBuyReq(ids: readonly number[]): void {
    // The list of ids is itself the single field of the message, hence the second pair of
    // brackets.
    Channel.instance.publish(messages.buyFromNewServerMall, [ids]);
  }

  getCumulatepayInfo(): void {
    Channel.instance.publish(messages.askSprintGifts);
  }

  getCumulatepayReward(id: number): void {
    Channel.instance.publish(messages.buySprintGift, [id]);
  }
}
