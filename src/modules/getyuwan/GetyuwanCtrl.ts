/*
 * Turns the server's count of online seconds into the time left until the gift, stores it in
 * GetYuwanModel, and updates the red point and the views. Claims go out from here as well, and
 * their answer is announced whether or not they succeeded.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { BlendCfg } from "../config/BlendCfg";
import { noticeError } from "../notice/noticeError";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { getyuwanFacts } from "./facts";
import { GetYuwanModel } from "./GetYuwanModel";
import { claimOnlineGift, onlineGiftClaimed, onlineGiftState } from "./messages";

const NEEDED_SECONDS = 81001;
const SECOND = 1000;

/** Hears how long the player has been online, and claims what that brings. */
export class GetyuwanCtrl extends BaseCtrl {
  static get instance(): GetyuwanCtrl {
    return BaseCtrl.single(GetyuwanCtrl);
  }

  override setup(): void {
    // Hands out the model itself, so the time that the entry counts down is the one the panel
    // shows.
    getyuwanFacts.gift = () => GetYuwanModel.instance;
    Channel.instance
      .subscribe(onlineGiftState, this, this.ActivityOnlineRes)
      .subscribe(onlineGiftClaimed, this, this.ActivityOnlineGiveRes);
  }

  getActivityOnlineReq(): void {
    Channel.instance.publish(claimOnlineGift);
  }

  private ActivityOnlineRes([seconds, awardStat]: Replied<typeof onlineGiftState>): void {
    const [needed = 0] = BlendCfg.instance.getIntParam(NEEDED_SECONDS) ?? [];
    // With 600 seconds needed and 599 spent, 1 second is missing, stored as 1000 milliseconds. A
    // claimed gift has 0 left.
    const missing = awardStat === 0 ? Math.max(0, needed - seconds) : 0;
    // Both fields must be set before the next line, as isClaimable reads them together.
    Object.assign(GetYuwanModel.instance, { time: missing * SECOND, awardStat });
    RedPointCtrl.instance.setRPProperty("yuwanRp", GetYuwanModel.instance.isClaimable);
    GlobalData.dispatcher.event("GETYUWAN_UPDATE");
  }

  private ActivityOnlineGiveRes([code]: Replied<typeof onlineGiftClaimed>): void {
    noticeError(code);
    GlobalData.dispatcher.event("GETYUWAN_EVENT_GET");
  }
}
