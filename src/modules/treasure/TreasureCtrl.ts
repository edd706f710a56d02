import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { TreasureCfg } from "../config/TreasureCfg";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { storeFacts } from "../store/facts";
import type { HuntWithKeys } from "../store/StoreModel";
import * as messages from "./messages";
import { hunts, TreasureModel } from "./TreasureModel";

/** Goes on treasure hunts. */
export class TreasureCtrl extends BaseCtrl {
  static get instance(): TreasureCtrl {
    return BaseCtrl.single(TreasureCtrl);
  }

  override setup(): void {
    const channel = Channel.instance;
    channel.subscribe(messages.huntState, this, this.updateState);
    channel.subscribe(messages.hunted, this, this.xunbaoReply);
    channel.subscribe(messages.finds, this, this.updateFinds);
    for (const [type, funcId] of hunts.entries()) {
      RedPointCtrl.instance.registeOneFuncId(`treasureRp${type}`, funcId);
    }
    GlobalData.dispatcher.on("BAG_UPDATE", this, this.checkKeys);
    GlobalData.dispatcher.on("FUNC_OPEN_UPDATE", this, this.checkKeys);
    storeFacts.huntOfKey = (itemId) => TreasureCfg.instance.getTypeByKey(itemId) as HuntWithKeys | null;
  }

  getXunBaoFuncId(type: number): number {
    return hunts[type] ?? 0;
  }

  /** The server buys the keys that are missing if it may. */
  runXunbao(type: number, grade: number, buys = false): void {
    Channel.instance.publish(messages.hunt, [type, grade, buys ? 1 : 0]);
  }

  private updateState(state: Replied<typeof messages.huntState>): void {
    TreasureModel.instance.state = state;
  }

  private xunbaoReply(reply: Replied<typeof messages.hunted>): void {
    TreasureModel.instance.runXunbaoReply = reply;
    GlobalData.dispatcher.event("RUN_XUNBAO_REPLY");
  }

  private updateFinds([type, all, own]: Replied<typeof messages.finds>): void {
    TreasureModel.instance.setFinds(type, all, own);
  }

  private checkKeys(): void {
    TreasureModel.instance.panduianRp();
  }
}
