/*
 * Passes the server's amulet messages on to TalismanModel and sends the requests for the list and
 * for a refining. The list and each change go through setters of the model, which work out the red
 * dot and tell the views. The answer to a refining is only stored there; what the player sees of
 * it, a notice or a window, is decided here. Bag events work the red dot out again, because the
 * pieces held count towards it.
 */
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { WindowManager } from "../core/WindowManager";
import { noticeError } from "../notice/noticeError";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import * as messages from "./messages";
import { TalismanModel } from "./TalismanModel";

const AMULETS = 901021;
const [ALERT, RISEN] = [47, 53];
const [TOO_FEW, FULL] = [12003, 12601];

export class TalismanCtrl extends BaseCtrl {
  static get instance(): TalismanCtrl {
    return BaseCtrl.single(TalismanCtrl);
  }

  override setup(): void {
    const channel = Channel.instance;
    const model = TalismanModel.instance;
    channel.subscribe(messages.amulets, this, (info) => {
      model.GetAmuletInfoReply = info;
    });
    channel.subscribe(messages.amuletChanged, this, (change) => {
      model.UpdateAmuletInfoReply = change;
    });
    channel.subscribe(messages.amuletRefined, this, this.RefineAmuletReply);
    for (const event of ["BAG_UPDATE", "BAG_DATA_GOT"] as const) {
      // Put off with callLater, so that the red dot is not worked out in the middle of the bag
      // event.
      GlobalData.dispatcher.on(event, this, () => timer.callLater(this, this.updateBag));
    }
    // Asked last, when the subscriptions that take the answer already stand.
    channel.publish(messages.askAmulets);
  }

  override redDotInit(): void {
    RedPointCtrl.instance.registerFuncIDProperty(AMULETS, "talismanRP");
  }

  refine(id: number): void {
    Channel.instance.publish(messages.refineAmulet, [id]);
  }

  /** The dialog may have closed already: what has come of it is told from here. */
  private RefineAmuletReply(reply: Replied<typeof messages.amuletRefined>): void {
    const [code, hasRisen] = reply;
    const notices = SystemNoticeManager.instance;
    // This reply carries no level: a new one reaches the model through amuletChanged.
    TalismanModel.instance.RefineAmuletReplay = reply;
    // The code is judged before hasRisen: [0, 1] opens the window, [0, 0] gives the plain notice,
    // and [12601, 1] would only tell that the amulet is full.
    if (code === TOO_FEW) {
      notices.addNotice("法宝数量不足", true);
      WindowManager.instance.close(ALERT);
    } else if (code === FULL) notices.addNotice("法宝已满级");
    else if (code !== 0) noticeError(code);
    else if (hasRisen === 1) WindowManager.instance.openDialog(RISEN, TalismanModel.instance._itemId);
    else notices.addNotice("升级成功");
  }

  private updateBag(): void {
    TalismanModel.instance.setDotDis();
  }
}
