/*
 * Carries the protagonist's privileges between server and model. The c2s methods just send and
 * return nothing; what comes back reaches the s2c handlers, which fill the model, raise events or
 * show a notice. The red points are checked after new records and after new recharge info, since
 * they depend on both.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { noticeError } from "../notice/noticeError";
import * as messages from "./messages";
import { SyhModel } from "./SyhModel";

/** Asks for the protagonist's privileges, and claims what they bring. */
export class SyhCtrl extends BaseCtrl {
  static get instance(): SyhCtrl {
    return BaseCtrl.single(SyhCtrl);
  }

  override setup(): void {
    const channel = Channel.instance;
    channel.subscribe(messages.protagonist, this, this.s2cUpdateProtagonistPrivilegeData);
    channel.subscribe(messages.privilegeDayClaimed, this, this.s2cProtagonistPrivilegeDailyAwardReply);
    channel.subscribe(messages.cardDrawn, this, this.s2cDrawProtagonistCardReply);
    // Ownership is counted from recharges, not from the privilege records, so a purchase can
    // change the red points without a new record.
    GlobalData.dispatcher.on("UPDATE_RECHARGE_INFO", this, () => SyhModel.instance.checkPrivilegeRedPoint());
    this.c2sReqProtagonistPrivilegeData();
  }

  c2sReqProtagonistPrivilegeData(): void {
    Channel.instance.publish(messages.askProtagonist);
  }

  c2sDrawProtagonistCard(id: number, action: number): void {
    Channel.instance.publish(messages.drawCard, [id, action]);
  }

  c2sProtagonistPrivilegeDailyAward(id: number): void {
    Channel.instance.publish(messages.claimPrivilegeDay, [id]);
  }

  c2sProtagonistSignInAward(): void {
    Channel.instance.publish(messages.signIn);
  }

  c2sProtagonistSignInTotalAward(id: number): void {
    Channel.instance.publish(messages.signInTotal, [id]);
  }

  private s2cUpdateProtagonistPrivilegeData(data: Replied<typeof messages.protagonist>): void {
    // Takes the first element of the message as the list. It must be stored before the event and
    // the check, which otherwise work with the old records.
    [SyhModel.instance.dataList] = data;
    GlobalData.dispatcher.event("PRIVILEGE_UPDATE", [data]);
    SyhModel.instance.checkPrivilegeRedPoint();
  }

  /**
   * On code 0 the tier's id goes to the views. The record itself is not touched here:
   * isClaimedToday changes when the records are sent again.
   */
  private s2cProtagonistPrivilegeDailyAwardReply([code, id]: Replied<typeof messages.privilegeDayClaimed>): void {
    if (code === 0) GlobalData.dispatcher.event("PRIVILEGE_LINGQU_RET", id);
    else noticeError(code);
  }

  private s2cDrawProtagonistCardReply([code]: Replied<typeof messages.cardDrawn>): void {
    noticeError(code);
  }
}
