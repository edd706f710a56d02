/*
 * Hands the wishes replies from the channel over to QiyuanModel. Replies reach the model through
 * the subscription made in setup, so that has to run first.
 */
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { wishes } from "./messages";
import { QiyuanModel } from "./QiyuanModel";

/** Hears of the wishes that were made. */
export class QiyuanCtrl extends BaseCtrl {
  static get instance(): QiyuanCtrl {
    return BaseCtrl.single(QiyuanCtrl);
  }

  override setup(): void {
    Channel.instance.subscribe(wishes, this, (state: Replied<typeof wishes>) => QiyuanModel.instance.update(state));
  }
}
