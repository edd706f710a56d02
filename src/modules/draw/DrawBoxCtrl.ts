/*
 * Links the boxes with the server and the bag. Progress replies go to the model, the code of an
 * opening goes to noticeError, and a change of the bag makes the model check its red point again.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { noticeError } from "../notice/noticeError";
import { DrawBoxModel } from "./DrawBoxModel";
import * as messages from "./messages";

/** Opens the boxes of the card draw. */
export class DrawBoxCtrl extends BaseCtrl {
  static get instance(): DrawBoxCtrl {
    return BaseCtrl.single(DrawBoxCtrl);
  }

  override setup(): void {
    const { instance: model } = DrawBoxModel;
    // Registered first, so that the red point is known before a bag change sets it.
    model.redDotInit();
    Channel.instance.subscribe(messages.boxOpened, this, ([code]: Replied<typeof messages.boxOpened>) =>
      noticeError(code),
    );
    Channel.instance.subscribe(messages.boxProgress, this, (reply: Replied<typeof messages.boxProgress>) =>
      model.getGress(reply),
    );
    GlobalData.dispatcher.on("BAG_UPDATE", this, () => model.checkRp());
  }

  /**
   * Does not count the keys; the dialog and the panel both do so before they call it.
   */
  getDrawOpenBox(id: number): void {
    Channel.instance.publish(messages.openBox, [id]);
  }
}
