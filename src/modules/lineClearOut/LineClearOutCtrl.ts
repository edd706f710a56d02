/*
 * Links the server's sweeping messages to the model and reports how sweeps and purchases went.
 * Whether sweeping is open and how much of it is left are asked for separately, at setup and again
 * when the function opens. The reply to a sweep or a purchase carries only a code; new counts come
 * in messages of their own, which go straight to the model.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { goldNotEnoughAlert } from "../common/costs";
import { WindowManager } from "../core/WindowManager";
import { noticeError } from "../notice/noticeError";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { LineClearOutModel } from "./LineClearOutModel";
import * as messages from "./messages";

type Code = readonly [code: number];

const SWEEPING = 107;
/**
 * PANEL is the sweeping dialog, and MORE_TIMES is the window that its add button opens.
 */
const [RECHARGE, MORE_TIMES, PANEL] = [111, 59, 133];
/** No ingots, for a sweep and for a purchase. */
const [SWEEP_UNPAID, PURCHASE_UNPAID] = [12107, 12012];

export class LineClearOutCtrl extends BaseCtrl {
  static get instance(): LineClearOutCtrl {
    return BaseCtrl.single(LineClearOutCtrl);
  }

  override setup(): void {
    const channel = Channel.instance;
    channel.subscribe(messages.swept, this, this.oneKeySweepingReply);
    channel.subscribe(messages.sweepBought, this, this.buySweepingtimesReply);
    channel.subscribe(messages.sweepingState, this, (state) => LineClearOutModel.instance.getSweepingStateReply(state));
    // The answer to a request and the later change have the same shape, so one handler takes both.
    for (const id of [messages.sweeping, messages.sweepingChanged]) {
      channel.subscribe(id, this, (info) => LineClearOutModel.instance.updateSweepingBaseInfo(info));
    }
    // Without a list of ids nothing is asked, and neither when other functions open.
    GlobalData.dispatcher.on("FUNC_OPEN_UPDATE", this, (ids: readonly number[] = []) => {
      if (!ids.includes(SWEEPING)) return;
      this.getSweepingBaseInfo();
      this.getSweepingState();
    });
    this.getSweepingBaseInfo();
    this.getSweepingState();
  }

  override redDotInit(): void {
    // The model sets the dot under this same name, so the two must match.
    RedPointCtrl.instance.registerFuncIDProperty(SWEEPING, "lineClearOut");
  }

  getSweepingState(): void {
    Channel.instance.publish(messages.askSweepingState);
  }

  getSweepingBaseInfo(): void {
    Channel.instance.publish(messages.askSweeping);
  }

  oneKeySweeping(): void {
    Channel.instance.publish(messages.sweepAll);
  }

  openRecharge(): void {
    const windows = WindowManager.instance;
    windows.open(RECHARGE);
    windows.close(MORE_TIMES);
    windows.close(PANEL);
  }

  private oneKeySweepingReply([code]: Code): void {
    tell(code, "扫荡成功", SWEEP_UNPAID);
  }

  private buySweepingtimesReply([code]: Code): void {
    tell(code, "购买成功", PURCHASE_UNPAID);
  }
}

/**
 * Each caller passes its own code for missing ingots. After a sweep, 12107 opens the alert, while
 * 12012 would go to noticeError like any other code.
 */
function tell(code: number, success: string, unpaid: number): void {
  if (code === 0) SystemNoticeManager.instance.addNotice(success);
  else if (code === unpaid) goldNotEnoughAlert();
  else noticeError(code);
}
