/*
 * Connects the server's messages about missed things with `ResBackModel`, and sends the player's
 * requests to fetch them back. `setup` subscribes before it asks, so the handler is in place when
 * the list comes.
 */
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { FuncOpenCtrl } from "../funcOpen/FuncOpenCtrl";
import { codeDispose } from "../notice/noticeError";
import * as messages from "./messages";
import { ResBackModel } from "./ResBackModel";

const FUNCTION = 243;

/** Fetches back what was missed. */
export class ResBackCtrl extends BaseCtrl {
  static get instance(): ResBackCtrl {
    return BaseCtrl.single(ResBackCtrl);
  }

  override setup(): void {
    Channel.instance.subscribe(messages.missed, this, (missed) => ResBackModel.instance.setData(missed));
    // Holds just a code; the model changes when a `missed` message comes.
    Channel.instance.subscribe(messages.fetchedBack, this, ([code]) => codeDispose(code, "找回成功"));
    FuncOpenCtrl.instance.registeFuncReq(FUNCTION, messages.askMissed);
    Channel.instance.publish(messages.askMissed);
  }

  fetch(kind: number, id: number, times: number): void {
    Channel.instance.publish(messages.fetchBack, [kind, id, times]);
  }
}
