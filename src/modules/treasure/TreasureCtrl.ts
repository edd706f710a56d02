/*
 * Links the hunts to the server and to other modules. Setup subscribes to three messages, whose
 * contents go to TreasureModel, and the model or this controller then tells the windows by events.
 * Draws go the other way, through runXunbao. Setup also registers the red dots and has them worked
 * out again when something they depend on changes.
 */
import { GlobalData } from "../../base/GlobalData";
import type { PointLike } from "../../engine/display/Sprite";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { tellIfLeft } from "../bag/BagUtil";
import { BaseCtrl } from "../common/BaseCtrl";
import { getIconById } from "../common/items";
import { TreasureCfg } from "../config/TreasureCfg";
import { WindowManager } from "../core/WindowManager";
import { actionPreviewCtrl } from "../preview/actionPreviewCtrl";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { sixsectsFacts } from "../sixsects/facts";
import { storeFacts } from "../store/facts";
import type { HuntWithKeys } from "../store/StoreModel";
import { hunts, huntTypes, SECT_HUNT } from "./hunts";
import * as messages from "./messages";
import { TreasureModel } from "./TreasureModel";

const BAG = 105;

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
    // TreasureModel sets the dots under these same names and TreasurePanel shows them, so a new
    // prefix has to be changed in all three.
    for (const type of huntTypes) {
      RedPointCtrl.instance.registeOneFuncId(`treasureRp${type}`, this.getXunBaoFuncId(type));
    }
    // A dot depends on the keys in the bag and on whether its hunt is open, so news of either
    // leads to the same check.
    GlobalData.dispatcher.on("BAG_UPDATE", this, this.checkKeys);
    GlobalData.dispatcher.on("FUNC_OPEN_UPDATE", this, this.checkKeys);
    GlobalData.dispatcher.on("XUNBAO_EFFECT", this, this.flyToBag);
    // These two functions are handed over here, so whoever calls them through the facts depends on
    // setup having run.
    sixsectsFacts.openHunt = () => WindowManager.instance.openByActionId(this.getXunBaoFuncId(SECT_HUNT));
    storeFacts.huntOfKey = (itemId) => TreasureCfg.instance.getTypeByKey(itemId) as HuntWithKeys | null;
  }

  getXunBaoFuncId(type: number): number {
    return hunts[type]?.funcId ?? 0;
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
    // The reply is stored before the event, because TreasurePanel reads it from the model and gets
    // nothing with the event.
    GlobalData.dispatcher.event("RUN_XUNBAO_REPLY");
    const [type, , items] = reply;
    // What goes to a bag of its own isn't told by the way.
    if (hunts[type]?.bag)
      tellIfLeft(
        "RUN_XUNBAO_REPLY",
        items.map((id) => [id, 0] as const),
      );
  }

  private updateFinds([type, all, own]: Replied<typeof messages.finds>): void {
    TreasureModel.instance.setFinds(type, all, own);
  }

  private flyToBag(found: readonly number[] | number, from: PointLike): void {
    // TreasureAlert sends a single id and TreasurePanel a list; wrapping and flattening turns both
    // into a list.
    for (const id of [found].flat()) {
      actionPreviewCtrl.instance.itemEffect(BAG, { icon: getIconById(id) }, from);
    }
  }

  private checkKeys(): void {
    TreasureModel.instance.panduianRp();
  }
}
