/*
 * Carries invitations, invite awards and marriage gifts between the server and the rest of the
 * game. setup subscribes the handlers: lists go to InvitationModel, while result codes become
 * notices and, where needed, a new request or an event. The sending methods return nothing; their
 * outcome comes back later as one of the replies subscribed here.
 */
import { GlobalData } from "../../base/GlobalData";
import { PlatParams } from "../../base/platform/PlatParams";
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { codeDispose } from "../notice/noticeError";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { invitationLink } from "../player/invitation";
import { PlayerModel } from "../player/PlayerModel";
import { InvitationModel } from "./InvitationModel";
import * as messages from "./messages";

const INVITATION = 227;
const DONE = 0;

/** Shares the game with friends, and claims what that brings. */
export class InvitationCtrl extends BaseCtrl {
  static get instance(): InvitationCtrl {
    return BaseCtrl.single(InvitationCtrl);
  }

  override setup(): void {
    const model = () => InvitationModel.instance;
    Channel.instance
      .subscribe(messages.inviteGift, this, (told) => model().getInfo(told))
      .subscribe(messages.inviteGiftClaimed, this, ([code]) => codeDispose(code, "领取成功"))
      .subscribe(messages.inviteAwards, this, (told) => model().updateAwards(told))
      .subscribe(messages.inviteAwardClaimed, this, ([code]) => {
        codeDispose(code, "领取成功");
        // The reply brings a code and no award states, so the whole list is asked for again,
        // whatever the code says.
        this.getInviteData();
      })
      .subscribe(messages.inviterKnown, this, () => this.getInviteData())
      .subscribe(messages.marriageGiftBought, this, ([code]) => {
        codeDispose(code, "购买成功");
        // A failed purchase gives its notice but no event, because nothing has changed for the
        // gift page.
        if (code === 0) GlobalData.dispatcher.event("Marriagegift_CHANGE");
      });
    GlobalData.dispatcher.on("FUNC_OPEN_UPDATE", this, (ids) => {
      // The red point also depends on whether the function is open, so it is worked out again when
      // 227 is among the ids.
      if (ids.includes(INVITATION)) model().setRP();
    });
  }

  override requstData(): void {
    Channel.instance.publish(messages.askInviteGift);
    this.getInviteData();
  }

  getInviteData(): void {
    Channel.instance.publish(messages.askInviteAwards);
  }

  /** The host says how it has gone. */
  share(): void {
    // Without an sdk nothing is shared and callBask is not called.
    PlatParams.sdk?.share(...invitationLink(PlayerModel.instance.actorId), (status: number) => this.callBask(status));
  }

  callBask(status: number): void {
    // Any status but 0 ends here, so the server hears only of shares that the host reports as
    // done.
    if (status !== DONE) {
      SystemNoticeManager.instance.addNotice("分享失败", true);
      return;
    }
    Channel.instance.publish(messages.friendInvited);
    Channel.instance.publish(messages.sharedToday);
  }

  DrawInviteGift(): void {
    Channel.instance.publish(messages.claimInviteGift);
  }

  getInviteAward(id: number): void {
    Channel.instance.publish(messages.claimInviteAward, [id]);
  }

  reqBuyMarriageGift(giftId: number): void {
    Channel.instance.publish(messages.buyMarriageGift, [giftId]);
  }
}
