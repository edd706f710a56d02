/*
 * Fetches the state of the festivals' shops and sends purchases. Each query returns a promise kept
 * in waiting under its shop, and either the shop's answer or the time limit resolves it. Answers
 * go to the model first, so whoever waited finds the new data there.
 */
import { timer } from "../../engine/time/Timer";
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { noticeError } from "../notice/noticeError";
import { ActivityCizhouExchangeModel } from "./ActivityCizhouExchangeModel";
import { askExchange, type ExchangeInfo, exchange, exchanged, exchangeInfo } from "./messages";

/** An answer that hasn't come by then keeps nobody waiting. */
const PATIENCE_MS = 5000;

/** Asks for what the festivals' shops have, and exchanges it. */
export class ActivityCizhouExchangeCtrl extends BaseCtrl {
  static get instance(): ActivityCizhouExchangeCtrl {
    return BaseCtrl.single(ActivityCizhouExchangeCtrl);
  }

  /** Who waits for which shop. */
  private readonly waiting = new Map<number, () => void>();

  override setup(): void {
    Channel.instance
      .subscribe(exchangeInfo, this, this.ActivityExchangeReqly)
      .subscribe(exchanged, this, ([code]: readonly [code: number]) => noticeError(code));
  }

  /** One shop after the other. */
  override async requstData(): Promise<void> {
    // Closed shops are skipped. A shop that doesn't answer holds up the next for at most 5
    // seconds.
    for (const funcId of ActivityCizhouExchangeModel.instance.getAllActivityId()) {
      if (FuncOpenModel.instance.getFuncIsOpen(funcId)) await this.getActivityExchangeInfo(funcId);
    }
  }

  getActivityExchangeInfo(funcId: number): Promise<void> {
    // The map keeps one waiter per shop, so an earlier one is released first; overwritten, its
    // promise would never resolve.
    this.arrived(funcId);
    return new Promise((done) => {
      this.waiting.set(funcId, done);
      timer.after(PATIENCE_MS, this, () => this.arrived(funcId));
      Channel.instance.publish(askExchange, [funcId]);
    });
  }

  sendExchangeBuy(funcId: number, goodsId: number, count = 1): void {
    Channel.instance.publish(exchange, [funcId, goodsId, count]);
  }

  private ActivityExchangeReqly(info: ExchangeInfo): void {
    ActivityCizhouExchangeModel.instance.parseActivityRelyInfo(info);
    this.arrived(info[0]);
  }

  /**
   * Does nothing when nobody waits, so a late answer or a timer that fires after the answer is
   * harmless here.
   */
  private arrived(funcId: number): void {
    this.waiting.get(funcId)?.();
    this.waiting.delete(funcId);
  }
}
