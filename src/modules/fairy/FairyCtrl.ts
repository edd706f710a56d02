/*
 * Carries the traffic between the escort windows and the server. The request methods just publish;
 * answers come back through the subscriptions made in setup, which store them in FairyModel and
 * raise an event on the dispatcher. Windows redraw on that event, so nothing is returned to the
 * caller of a request.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { FuncOpenCtrl } from "../funcOpen/FuncOpenCtrl";
import { noticeError } from "../notice/noticeError";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { FairyModel } from "./FairyModel";
import * as messages from "./messages";

/**
 * Ties the red point and the opening request below to the same function.
 */
const ESCORTS = 901800;

/**
 * Handles replies that bring a code alone: 0 passes silently, others go to noticeError.
 */
const told = ([code]: readonly [code: number]): void => {
  if (code !== 0) noticeError(code);
};

/** Speaks with the server of the escorts. */
export class FairyCtrl extends BaseCtrl {
  static get instance(): FairyCtrl {
    return BaseCtrl.single(FairyCtrl);
  }

  override setup(): void {
    const { dispatcher } = GlobalData;
    Channel.instance
      .subscribe(messages.escorts, this, ([list]: Replied<typeof messages.escorts>) => {
        // Stored before the event, because the listeners read the list from the model.
        FairyModel.instance.escortListFull = list;
        dispatcher.event("FAIRY_UPDATE");
      })
      .subscribe(messages.ownEscort, this, (own: Replied<typeof messages.ownEscort>) =>
        FairyModel.instance.takeOwn(...own),
      )
      .subscribe(messages.escortLog, this, ([log]: Replied<typeof messages.escortLog>) => {
        FairyModel.instance.log = log;
        dispatcher.event("FAIRY_LOG_UPDATE");
      });
    // These replies change nothing in the model; the player's own state changes when an ownEscort
    // message arrives.
    for (const id of [messages.escortAssisted, messages.escortSent, messages.escortClaimed]) {
      Channel.instance.subscribe(id, this, told);
    }
    // The same property name is set in FairyModel.takeOwn; the two have to match.
    RedPointCtrl.instance.registerFuncIDProperty(ESCORTS, "fairyRP");
    FuncOpenCtrl.instance.registeFuncReq(ESCORTS, messages.askOwnEscort);
  }

  getFairyEscortList(): void {
    Channel.instance.publish(messages.askEscorts);
  }

  interceptFairy([escortId]: readonly [escortId: number]): void {
    Channel.instance.publish(messages.assistEscort, [escortId]);
  }

  getOwnEscort(): void {
    Channel.instance.publish(messages.askOwnEscort);
  }

  /**
   * The kind is the id of a row in the fairy table.
   */
  sendFairy(kind: number): void {
    Channel.instance.publish(messages.sendEscort, [kind]);
  }

  claimReward(): void {
    Channel.instance.publish(messages.claimEscort);
  }

  getLog(): void {
    Channel.instance.publish(messages.askEscortLog);
  }
}
