import { GlobalData } from "../../base/GlobalData";
import type { Replied } from "../../net/message";
import { ModulesUtil } from "../common/ModulesUtil";
import type { limitPacks, oneYuan } from "./messages";

type Offer = Replied<typeof limitPacks>[0][number];

/** What is on sale for a while only. */
export class LimitPackModel {
  static get instance(): LimitPackModel {
    return ModulesUtil.getInstance(LimitPackModel);
  }

  limitPackInfo: readonly Offer[] | null = null;
  updateTime = 0;
  /** Null before the server has said anything. */
  oneYuanGitfInfo: number | null = null;
  /** A purchase is on its way. */
  isBuyReply = false;

  getLimitPackInfoReply([packs]: Replied<typeof limitPacks>): void {
    this.limitPackInfo = packs;
    this.updateTime = GlobalData.serverTime;
    GlobalData.dispatcher.event("LIMIT_PACK_UPDATE", [this.isBuyReply]);
    this.isBuyReply = false;
  }

  getOneYuanGiftInfoReply([value]: Replied<typeof oneYuan>): void {
    this.oneYuanGitfInfo = value;
    GlobalData.dispatcher.event("LIMIT_ONEYUAN_UPDATE", value);
  }

  getLimitPackItemInfo(id: number): Offer | undefined {
    return this.limitPackInfo?.find(([known]) => known === id);
  }

  /** When the first of them goes; 0 without any. */
  getCountDown(): number {
    const ends = (this.limitPackInfo ?? []).map(([, , end]) => end).filter((end) => end > GlobalData.serverTime);
    return ends.length > 0 ? Math.min(...ends) : 0;
  }
}
