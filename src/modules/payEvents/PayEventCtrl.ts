/*
 * Carries requests and answers between the server and PayEventModel for every entry of payEvents.
 * Standings that arrive go to the model, while answers to claims and make-ups only yield a notice.
 * Each event's form decides what a request carries, so nothing here depends on the kind of event.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { codeDispose } from "../notice/noticeError";
import { PayEventModel } from "./PayEventModel";
import { type PayEvent, payEvents } from "./payEvents";

/** Speaks with the server of all events that reward payments and spending. */
export class PayEventCtrl extends BaseCtrl {
  static get instance(): PayEventCtrl {
    return BaseCtrl.single(PayEventCtrl);
  }

  /**
   * The two answer handlers are constants declared below the class; that works because they are
   * read only when this runs.
   */
  override setup(): void {
    for (const event of payEvents) {
      const take = (told: Parameters<PayEventModel["take"]>[1]): void => PayEventModel.instance.take(event, told);
      // An event may use one message for both purposes; the Set keeps it from being subscribed
      // twice.
      for (const id of new Set([event.info, event.changed])) Channel.instance.subscribe(id, this, take);
      Channel.instance.subscribe(event.claimed, this, sayHow);
      if (event.makeUp) Channel.instance.subscribe(event.makeUp.answered, this, sayMadeUp);
    }
    GlobalData.dispatcher.on("FUNC_OPEN_UPDATE", this, this.opened);
  }

  override requstData(): void {
    for (const event of payEvents) this.ask(event);
  }

  /**
   * Sends nothing while the event's function is closed or if the event has no request.
   */
  ask(event: PayEvent): void {
    const isOpen = FuncOpenModel.instance.getFuncIsOpen(event.funcId);
    if (isOpen && event.ask) Channel.instance.publish(event.ask, ...event.form.question);
  }

  /**
   * Forms that take all at once name no tier, so their claim carries an empty list.
   */
  claim({ claim, form }: PayEvent, tierId: number): void {
    Channel.instance.publish(claim, form.nameOf(tierId));
  }

  makeUp({ makeUp }: PayEvent, grade: number): void {
    if (makeUp) Channel.instance.publish(makeUp.ask, [grade]);
  }

  /** What was paid before counts. */
  private opened(funcIds: readonly number[]): void {
    for (const event of payEvents) if (funcIds.includes(event.funcId)) this.ask(event);
  }
}

const sayMadeUp = ([code]: readonly [code: number]): void => codeDispose(code, "补签成功");
const sayHow = ([code]: readonly [code: number]): void => codeDispose(code, "领取成功");
