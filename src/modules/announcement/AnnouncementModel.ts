/*
 * Holds the notices and the last code's rewards, and works out the red point for unread notices.
 * Only the highest id shown is kept on the device, so a new notice counts as unread only if its id
 * is higher than all before.
 */
import { deviceStorage } from "../../base/deviceStorage";
import { GlobalData } from "../../base/GlobalData";
import type { Replied } from "../../net/message";
import { ModulesUtil } from "../common/ModulesUtil";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { Announcement, codeRedeemed, notices } from "./messages";

const READ = "announcementRead";

/** The game's notices, and what the last gift code has brought. */
export class AnnouncementModel {
  static get instance(): AnnouncementModel {
    return ModulesUtil.getInstance(AnnouncementModel);
  }

  notices: readonly Announcement[] = [];
  cdkeyReply: readonly (readonly [itemId: number, count: number])[] = [];

  getInfo([list]: Replied<typeof notices>): void {
    this.notices = list;
    this.setRP();
    GlobalData.dispatcher.event("ANNOUNCEMENT_UPDATE");
  }

  getCdkeyReply([items]: Replied<typeof codeRedeemed>): void {
    this.cdkeyReply = items;
  }

  /** Something is there that this device hasn't shown yet. */
  setRP(): void {
    RedPointCtrl.instance.setRPProperty("announcementRP", this.newest > Number(deviceStorage.get(READ)));
  }

  read(): void {
    // Stored before setRP compares again: with 7 as the newest, 7 > 7 is false and the red point
    // goes out.
    deviceStorage.set(READ, `${this.newest}`);
    this.setRP();
  }

  private get newest(): number {
    // The leading 0 covers an empty list, for which Math.max would otherwise give -Infinity.
    return Math.max(0, ...this.notices.map(([id]) => id));
  }
}
