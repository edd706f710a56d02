import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { noticeError } from "../notice/noticeError";
import { FirstkillModel } from "./FirstkillModel";
import * as messages from "./messages";

export class FirstKillCtrl extends BaseCtrl {
  static get instance(): FirstKillCtrl {
    return BaseCtrl.single(FirstKillCtrl);
  }

  override setup(): void {
    Channel.instance
      .subscribe(messages.firstKills, this, ([records]) => FirstkillModel.instance.initData(records))
      .subscribe(messages.firstKillClaimed, this, this.claimed);
  }

  override requstData(): void {
    this.ReqFirstKillRecord();
  }

  ReqFirstKillRecord(): void {
    Channel.instance.publish(messages.askFirstKills);
  }

  ReqFirstKillAward(claim: readonly [bossId: number, kind: number]): void {
    Channel.instance.publish(messages.claimFirstKill, claim);
  }

  private claimed([code]: Replied<typeof messages.firstKillClaimed>): void {
    if (code === 0) GlobalData.dispatcher.event("FIRST_SKILL_GET");
    else noticeError(code);
  }
}
