/*
 * Passes the party's messages between the server and the views. Each handler writes KunLunModel
 * first and fires its events afterwards, because the events carry no data and listeners read the
 * model. Requests return nothing; their answers arrive through the subscriptions made in setup.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { formatItemData } from "../common/items";
import { WindowManager } from "../core/WindowManager";
import { PlayerCtrl } from "../player/PlayerCtrl";
import { KunLunModel } from "./KunLunModel";
import * as messages from "./messages";

/** Gains of this source rise over the party. */
const PARTY = 93;
const DROPS = 239;

/** Speaks with the server of the guilds' party. */
export class KunLunCtrl extends BaseCtrl {
  static get instance(): KunLunCtrl {
    return BaseCtrl.single(KunLunCtrl);
  }

  override setup(): void {
    const { dispatcher } = GlobalData;
    Channel.instance
      .subscribe(messages.partyState, this, this.stateArrived)
      .subscribe(messages.soapCaught, this, ([result, count]: Replied<typeof messages.soapCaught>) => {
        // The judged result and the new count are stored together, so a listener to either event
        // finds both. The praise is triggered before the general redraw.
        Object.assign(KunLunModel.instance, { result, count });
        dispatcher.event("KUNLUN_ZHUAN");
        dispatcher.event("KUNLUN_UPDATE");
      })
      .subscribe(messages.drops, this, ([items]: Replied<typeof messages.drops>) => {
        KunLunModel.instance.awardList = formatItemData(items);
        dispatcher.event("KUNLUN_GETDROPRECORD");
        WindowManager.instance.openDialog(DROPS, KunLunModel.instance.awardList);
      });
    // Each batch of gains replaces the one before in the model, so whoever shows them has to take
    // them when the event comes.
    PlayerCtrl.instance.gainTakers.set(PARTY, (gains) => {
      KunLunModel.instance.gains = gains;
      dispatcher.event("KUNLUN_SHOUYI");
    });
  }

  GetInCopyAward(): void {
    Channel.instance.publish(messages.askDrops);
  }

  catchSoap(place: number): void {
    Channel.instance.publish(messages.catchSoap, [place]);
  }

  private stateArrived([end, buffEnd, count, start, length, begins]: Replied<typeof messages.partyState>): void {
    const state = { time: end, buffTime: buffEnd, count, startPos: start, le: length };
    Object.assign(KunLunModel.instance, state);
    GlobalData.dispatcher.event("KUNLUN_STATE_UPDATE");
    GlobalData.dispatcher.event("KUNLUN_UPDATE");
    // Fired last: by then the new range and count are in the model and the views have been told to
    // redraw, so the soap sets out over the right yellow part.
    if (begins) GlobalData.dispatcher.event("KUNLUN_SHOWSOAP");
  }
}
