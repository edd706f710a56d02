/*
 * Carries the plates' messages between the channel and ActivityBaoPanModel. Requests go out
 * without waiting; the state and the wins go straight into the model, which tells the windows by
 * events, while the result of a draw is stored here and announced here.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { tellIfLeft } from "../bag/BagUtil";
import type { Wins } from "../cizhouDraw/messages";
import { BaseCtrl } from "../common/BaseCtrl";
import { noticeError } from "../notice/noticeError";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { ActivityBaoPanModel } from "./ActivityBaoPanModel";
import * as messages from "./messages";

/** Draws from the treasure plates. */
export class ActivityBaoPanCtrl extends BaseCtrl {
  static get instance(): ActivityBaoPanCtrl {
    return BaseCtrl.single(ActivityBaoPanCtrl);
  }

  /**
   * Subscribes before asking for the plates at the end, so the first answer finds its handler.
   */
  override setup(): void {
    const channel = Channel.instance;
    const { instance: model } = ActivityBaoPanModel;
    channel.subscribe(messages.plates, this, (state: Replied<typeof messages.plates>) =>
      model.receiveGetPlateInfoReply(state),
    );
    channel.subscribe(messages.plateDrawn, this, this.RunPlateReply);
    channel.subscribe(messages.plateTaskClaimed, this, ([code]: Replied<typeof messages.plateTaskClaimed>) =>
      noticeError(code),
    );
    GlobalData.dispatcher.on("BAOPAN_SERVER_INFO_UPDATE", this, (wins: Wins) =>
      model.receiveGetPlateServerRecordReply(wins),
    );
    // Whether a plate can be drawn depends on the material held, so each change of a bag reckons
    // the red points anew.
    GlobalData.dispatcher.on("BAG_UPDATE", this, () => model.CheckRP());
    RedPointCtrl.instance.registeOneFuncId("QianKunBaoPanRp", 902521);
    RedPointCtrl.instance.registeOneFuncId("TianYuanBaoPanRp", 902522);
    this.ReqGetPlateInfo();
  }

  ReqGetPlateInfo(): void {
    Channel.instance.publish(messages.askPlates);
  }

  ReqReward(count: number, type: number): void {
    Channel.instance.publish(messages.drawPlate, [count, type]);
  }

  ReqGetPlateTaskAward(type: number): void {
    Channel.instance.publish(messages.claimPlateTask, [type]);
  }

  ReqGetPlateServerRecord(type: number): void {
    Channel.instance.publish(messages.askPlateWins, [type]);
  }

  /**
   * A failed draw leaves rewardList as it was and sends no event, so a window never shows the last
   * result again.
   */
  private RunPlateReply([code, rewards]: Replied<typeof messages.plateDrawn>): void {
    if (code !== 0) {
      noticeError(code);
      return;
    }
    // Must come before the event, since its listeners take the rewards from the model and not from
    // the event.
    ActivityBaoPanModel.instance.rewardList = rewards;
    GlobalData.dispatcher.event("QIAN_KUN_BAO_PAN_DRAW_RESULT");
    tellIfLeft("QIAN_KUN_BAO_PAN_DRAW_RESULT", rewards);
  }
}
