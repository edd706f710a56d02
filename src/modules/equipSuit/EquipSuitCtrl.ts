/*
 * Connects the suits to the server: replies go into EquipSuitModel, and events tell the views to
 * redraw. A lit part is asked for with lightenUp and answered by partLit, which just announces the
 * effect; the lists of lit suits and parts are replaced when a suits reply comes. Changes in
 * equipment, rebirth or open functions recompute the red point.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import { BaseCtrl } from "../common/BaseCtrl";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { noticeError } from "../notice/noticeError";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { EquipSuitModel } from "./EquipSuitModel";
import { EquipSuitUtil } from "./EquipSuitUtil";
import * as messages from "./messages";

const SUITS = 194;

export class EquipSuitCtrl extends BaseCtrl {
  static get instance(): EquipSuitCtrl {
    return BaseCtrl.single(EquipSuitCtrl);
  }

  private get model(): EquipSuitModel {
    return EquipSuitModel.instance;
  }

  override setup(): void {
    const channel = Channel.instance;
    channel.subscribe(messages.suits, this, this.getEquipSuitReply);
    channel.subscribe(messages.partLit, this, this.partLit);
    // Asked after both subscriptions, so the reply finds its handler.
    channel.publish(messages.askSuits);
    const { dispatcher } = GlobalData;
    dispatcher.on("FUNC_OPEN_UPDATE", this, this.updateFuncOpen);
    // What is worn and the level of rebirth decide whether a part can be lit, so each of these can
    // turn the red point on or off.
    for (const event of ["PLAYER_EQUIPS_INITED", "PLAYER_WEAR_EQUIP", "PLAYER_WEAR_EQUIPS", "BORN_UPDATE"] as const) {
      dispatcher.on(event, this, () => this.model.checkRP());
    }
  }

  lightenUp(param: readonly [suitId: number, part: number]): void {
    Channel.instance.publish(messages.lightPart, param);
  }

  openPanel(): void {
    const functions = FuncOpenModel.instance;
    if (functions.getFuncIsOpen(SUITS)) {
      const { first, second } = this.model.panelIndex();
      // The model gives a place, 0 for the first window, which panels turns into a panel id.
      BottomTabCtrl.instance.openTabByPanel(EquipSuitUtil.panels[first] ?? 0, second);
    } else SystemNoticeManager.instance.addNotice(functions.getFuncOpenTipById(SUITS), true);
  }

  private getEquipSuitReply([ids, lightParts]: Replied<typeof messages.suits>): void {
    this.model.ids = ids;
    this.model.lightParts = lightParts;
    // Both lists must be stored by now: the red point and the listeners of the event read them
    // from the model.
    this.model.checkRP();
    GlobalData.dispatcher.event("EQUIP_SUIT_UPDATE");
  }

  private partLit([code, , part]: Replied<typeof messages.partLit>): void {
    // The outer array holds the event's arguments, the inner one is the single argument, so a
    // listener gets [part].
    if (code === 0) GlobalData.dispatcher.event("LIGHTEN_UP_UPDATE", [[part]]);
    else noticeError(code);
  }

  private updateFuncOpen(ids: readonly number[]): void {
    if (ids.includes(SUITS)) this.model.minOpenFuncId();
  }
}
