/*
 * Carries notices and gift codes between the server, the model and the windows. Notices are asked
 * for at setup and by the panel, and their reply goes straight into AnnouncementModel. A code's
 * reply either opens the reward window or shows an error, and in both cases starts the pause
 * before the next code.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { noticeError } from "../notice/noticeError";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { AnnouncementModel } from "./AnnouncementModel";
import { askNotices, codeRedeemed, notices, redeemCode } from "./messages";

const ANNOUNCEMENTS = 225;
const REWARDS = 901719;

export class AnnouncementCtrl extends BaseCtrl {
  static get instance(): AnnouncementCtrl {
    return BaseCtrl.single(AnnouncementCtrl);
  }

  override setup(): void {
    Channel.instance
      .subscribe(notices, this, this.GetNoticeReply)
      .subscribe(codeRedeemed, this, this.ExchangeCdkeyReply);
    // The function may open during play, and its red point has to be worked out again then.
    GlobalData.dispatcher.on("FUNC_OPEN_UPDATE", this, this.funOpenSetSprintType);
    this.GetNotice();
  }

  override redDotInit(): void {
    RedPointCtrl.instance.registerFuncIDProperty(ANNOUNCEMENTS, "announcementRP");
  }

  GetNotice(): void {
    Channel.instance.publish(askNotices);
  }

  ExchangeCdkey(code: string): void {
    Channel.instance.publish(redeemCode, [code]);
  }

  private GetNoticeReply(body: Replied<typeof notices>): void {
    AnnouncementModel.instance.getInfo(body);
  }

  private ExchangeCdkeyReply(body: Replied<typeof codeRedeemed>): void {
    const [, code] = body;
    if (code === 0) {
      SystemNoticeManager.instance.addNotice("激活码使用成功，奖励已发放");
      // The reward window reads the items from the model as it opens, so they are stored before
      // openDialog.
      AnnouncementModel.instance.getCdkeyReply(body);
      WindowManager.instance.openDialog(REWARDS);
    } else noticeError(code);
    // Sent after a refused code as well, so wrong codes cannot be tried in quick succession from
    // the panel.
    GlobalData.dispatcher.event("ANNOUNCEMENT_TIME");
  }

  private funOpenSetSprintType(opened: readonly number[]): void {
    // Other functions that open leave the red point as it is.
    const isNew = opened.includes(ANNOUNCEMENTS) && FuncOpenModel.instance.getFuncIsOpen(ANNOUNCEMENTS);
    if (isNew) AnnouncementModel.instance.setRP();
  }
}
