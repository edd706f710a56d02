/*
 * Connects the first-payment messages with the model and the dialogs. Both info replies go to
 * FirstPayModel, the reply to a claim is matched with the last request, and looks that arrive are
 * queued and shown one after another as window 92 closes. Replies about recharge orders and
 * exchanges are subscribed here as well.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import { ChatCtrl } from "../chat/ChatCtrl";
import { BaseCtrl } from "../common/BaseCtrl";
import { showNewAppearance } from "../growthDialogs/showcases";
import { codeDispose, noticeError } from "../notice/noticeError";
import { exchanged, signedOrder } from "../recharge/messages";
import { getRechargeSignReply } from "../recharge/pay";
import { FirstPayModel } from "./FirstPayModel";
import {
  askFirstPay,
  claimFirstPay,
  type FirstPayInfo,
  firstPay,
  firstPayChanged,
  firstPayClaimed,
  lookToShow,
} from "./messages";

const NEW_LOOK = 92;
const FROM_FIRST_PAY = -1;
/** What the player tells the world when he has claimed the first day of a tier. */
const BROADCASTS: Readonly<Record<number, number>> = { 1: 31, 2: 50, 3: 51, 4: 42 };

export class FirstPayCtrl extends BaseCtrl {
  static get instance(): FirstPayCtrl {
    return BaseCtrl.single(FirstPayCtrl);
  }

  /** Looks that wait to be shown; the first of them is on the screen. */
  private _showIds: readonly number[] = [];
  /**
   * The reply to a claim carries only a code, so the tier and day last asked for are kept here for
   * claimed to read.
   */
  private asked: readonly [tierId: number, day: number] = [0, 0];

  override setup(): void {
    const take = (info: FirstPayInfo): void => FirstPayModel.instance.updateInfo(info);
    Channel.instance
      .subscribe(firstPay, this, take)
      .subscribe(firstPayChanged, this, take)
      .subscribe(firstPayClaimed, this, this.claimed)
      .subscribe(lookToShow, this, ([, showId]) => this.show(showId))
      .subscribe(signedOrder, this, getRechargeSignReply)
      .subscribe(exchanged, this, sayWhy);
    GlobalData.dispatcher.on("PANEL_CLOSE", this, this.panelClosed);
  }

  override redDotInit(): void {
    FirstPayModel.instance.redDotInit();
  }

  override requstData(): void {
    Channel.instance.publish(askFirstPay);
  }

  getFirstPayReward(tierId: number, day: number): void {
    this.asked = [tierId, day];
    Channel.instance.publish(claimFirstPay, [tierId, day]);
  }

  /**
   * The world is told only on code 0, on day 1 and for a tier in BROADCASTS: tier 2 sends 50 on
   * its first day and nothing on its second.
   */
  private claimed([code]: readonly [code: number]): void {
    codeDispose(code, "领取成功");
    const [tierId, day] = this.asked;
    const broadcast = BROADCASTS[tierId];
    if (code === 0 && day === 1 && broadcast) ChatCtrl.instance.sendBroadCastMsgToChat(broadcast);
  }

  /**
   * A look stays in the list while it is on the screen, so a length of 1 means that nothing was
   * showing and this one can open at once.
   */
  private show(showId: number): void {
    this._showIds = [...this._showIds, showId];
    if (this._showIds.length === 1) showNewAppearance(showId, FROM_FIRST_PAY);
  }

  /**
   * Drops the look just closed and shows the one behind it. With an empty queue, the closed window
   * held no look from here.
   */
  private panelClosed(windowId: number): void {
    if (windowId !== NEW_LOOK || this._showIds.length === 0) return;
    this._showIds = this._showIds.slice(1);
    const [next] = this._showIds;
    if (next !== undefined) showNewAppearance(next, FROM_FIRST_PAY);
  }
}

/**
 * It can stand below the class because setup reads it when it runs, not when the class is defined.
 */
const sayWhy = ([code]: readonly [code: number]): void => noticeError(code);
