/*
 * Asks the server for the limited packs and the gift, passes the replies to the model and reports
 * purchases. The gift's window hangs on a flag: a new value sets it, and each closed panel or
 * entered scene tries again until the window can open. Replies are subscribed to before the first
 * requests go out.
 */
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { DiamondNotEnoughAlert } from "../common/costs";
import { LimitPackCfg } from "../config/LimitPackCfg";
import { hasDialog, isCovered } from "../core/isCovered";
import { WindowManager } from "../core/WindowManager";
import { MainCtrl } from "../main/MainCtrl";
import { noticeError } from "../notice/noticeError";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { LimitPackModel } from "./LimitPackModel";
import * as messages from "./messages";

const [ONE_YUAN, GUEST] = [900824, 902335];
const NO_INGOTS = 12012;
const FIELD = 0;

/** Packs on sale for a while, and the gift for one yuan. */
export class LimitPackCtrl extends BaseCtrl {
  static get instance(): LimitPackCtrl {
    return BaseCtrl.single(LimitPackCtrl);
  }

  /** The gift has come, and the player hasn't seen it yet. */
  private isNew = false;

  override setup(): void {
    // A function and not a value, since the model replaces its list with each reply.
    LimitPackCfg.offers = () => LimitPackModel.instance.limitPackInfo;
    const channel = Channel.instance;
    channel.subscribe(messages.limitPacks, this, (packs) => LimitPackModel.instance.getLimitPackInfoReply(packs));
    channel.subscribe(messages.limitPackBought, this, this.buyLimitPackReply);
    channel.subscribe(messages.oneYuan, this, this.UpdateOneYuanGiftInfo);
    // A closed panel or a new scene may have cleared the screen for a waiting gift. The check is
    // put off so that it doesn't run inside the event itself.
    GlobalData.dispatcher.on("PANEL_CLOSE", this, () => timer.callLater(this, this.showOneYuan));
    GlobalData.dispatcher.on("SCENE_ENTER", this, () => timer.callLater(this, this.showOneYuan));
    this.getLimitPackInfo();
    this.ReqOneYuanGiftInfo();
  }

  getLimitPackInfo(): void {
    Channel.instance.publish(messages.askLimitPacks);
  }

  buyLimitPack(value: readonly [packId: number]): void {
    // Set before the request, so that a list of packs arriving before the purchase's reply is
    // announced as following a purchase.
    LimitPackModel.instance.isBuyReply = true;
    Channel.instance.publish(messages.buyLimitPack, value);
  }

  ReqOneYuanGiftInfo(): void {
    Channel.instance.publish(messages.askOneYuan);
  }

  private buyLimitPackReply([code]: Replied<typeof messages.limitPackBought>): void {
    // Cleared whatever the code, so a failed purchase can't mark a later list as bought.
    LimitPackModel.instance.isBuyReply = false;
    if (code === NO_INGOTS) DiamondNotEnoughAlert();
    else if (code === 0) SystemNoticeManager.instance.addNotice("购买成功");
    else noticeError(code);
  }

  private UpdateOneYuanGiftInfo(info: Replied<typeof messages.oneYuan>): void {
    const [value] = info;
    // Read before the model overwrites it, as the comparisons below need the old value.
    const before = LimitPackModel.instance.oneYuanGitfInfo;
    LimitPackModel.instance.getOneYuanGiftInfoReply(info);
    if (before === value) return;
    // Not when it was bought before the player came.
    if (value === 0 && before !== null) {
      SystemNoticeManager.instance.addNotice("1元礼包购买成功");
      WindowManager.instance.open(GUEST);
    }
    // An end time sets the flag, while 0 and -1 clear it, so a gift that is gone while it waits no
    // longer opens.
    this.isNew = value > 0;
    this.showOneYuan();
  }

  /** It waits until nothing else is on the screen. */
  private showOneYuan(): void {
    // The flag stays up when a condition fails, which leaves the gift to a later try.
    if (!this.isNew || MainCtrl.instance.sceneType !== FIELD || isCovered() || hasDialog()) return;
    // Lowered before the window opens, so that closing it doesn't bring it back.
    this.isNew = false;
    WindowManager.instance.openDialog(ONE_YUAN);
  }
}
