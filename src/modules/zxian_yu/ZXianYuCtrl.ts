/*
 * Carries the jade pages' requests to the server and its replies to ZXianYuModel. Nothing is
 * returned to a caller: a panel asks, the reply fills the model, and the model's event makes the
 * panel draw again. The replies to a claim and to a withdrawal bring just a code, which goes to
 * noticeError.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { noticeError } from "../notice/noticeError";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import * as messages from "./messages";
import { ZXianYuModel } from "./ZXianYuModel";

const PRAYER_PAGE = 902530;

/** Asks for what jade has brought, and claims it. */
export class ZXianYuCtrl extends BaseCtrl {
  static get instance(): ZXianYuCtrl {
    return BaseCtrl.single(ZXianYuCtrl);
  }

  override setup(): void {
    const channel = Channel.instance;
    const { instance: model } = ZXianYuModel;
    channel.subscribe(messages.jadeState, this, (state: Replied<typeof messages.jadeState>) => model.setState(state));
    channel.subscribe(messages.fortuneState, this, (state: Replied<typeof messages.fortuneState>) =>
      model.setFortune(state),
    );
    channel.subscribe(messages.fortuneClaimed, this, ([code]: Replied<typeof messages.fortuneClaimed>) =>
      noticeError(code),
    );
    channel.subscribe(messages.takenOut, this, ([code]: Replied<typeof messages.takenOut>) => noticeError(code));
    const points = RedPointCtrl.instance;
    // Both points hang on the id under which the prayer window is registered.
    points.registeOneFuncId("zxianYuTreasurePanelRP", PRAYER_PAGE);
    points.registeOneFuncId("zxianYuBagPanelRP", PRAYER_PAGE);
    // checkRP also reads the jade held and the warehouse, which no reply handled here brings, so
    // these two events have to run it as well.
    GlobalData.dispatcher.on("BAG_UPDATE", this, () => model.checkRP());
    GlobalData.dispatcher.on("UPDATE_ITEM_SCORE", this, () => model.checkRP());
  }

  GetXianYuInfo(): void {
    Channel.instance.publish(messages.askJade);
  }

  GetXianYuFuYuInfo(): void {
    Channel.instance.publish(messages.askFortune);
  }

  claimFortune(): void {
    Channel.instance.publish(messages.claimFortune);
  }

  /**
   * An empty list is not held back here; the panel checks for it before calling.
   */
  takeOut(uids: readonly number[]): void {
    Channel.instance.publish(messages.takeOut, uids);
  }
}
