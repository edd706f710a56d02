/*
 * Carries refining requests to the server and its answers to XiLianModel. Requests change no slots
 * here: new slot data arrives through the info and changed messages, while replies to actions
 * bring just a code. It also has the model check its red point again when rebirth, bag or
 * equipment change.
 */
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { noticeError } from "../notice/noticeError";
import * as messages from "./messages";
import type { Material } from "./rules";
import { XiLianModel } from "./XiLianModel";

type Code = readonly [code: number];

const CAUSES = ["BORN_UPDATE", "BAG_UPDATE", "PLAYER_EQUIPS_INITED", "PLAYER_WEAR_EQUIPS"] as const;

/** Speaks with the server about refining. */
export class XiLianCtrl extends BaseCtrl {
  static get instance(): XiLianCtrl {
    return BaseCtrl.single(XiLianCtrl);
  }

  /**
   * Subscribes before it asks for the info, so that the answer finds its listener.
   */
  override setup(): void {
    const channel = Channel.instance;
    channel.subscribe(messages.info, this, this.getXilianReply);
    channel.subscribe(messages.changed, this, this.updateXilian);
    for (const done of [messages.slotOpened, messages.slotLocked, messages.masterRaised]) {
      channel.subscribe(done, this, this.actionReply);
    }
    channel.subscribe(messages.rolled, this, this.equipXilianReply);
    for (const cause of CAUSES) GlobalData.dispatcher.on(cause, this, this.lookAgain);
    this.getXilian();
  }

  getXilian(): void {
    Channel.instance.publish(messages.askInfo);
  }

  openXilian(part: number, slot: number): void {
    Channel.instance.publish(messages.openSlot, [part, slot]);
  }

  /**
   * The flag is raised before the message goes out, so that it is already set when the rolled
   * attributes arrive and the panel redraws.
   */
  equipXilian(part: number, useGold: boolean, type: Material): void {
    XiLianModel.instance.playXilianEff = true;
    Channel.instance.publish(messages.roll, [part, useGold, type]);
  }

  lockXilian(isLock: boolean, part: number, slot: number): void {
    Channel.instance.publish(messages.lockSlot, [isLock, part, slot]);
  }

  xilianRiseAddLevel(): void {
    Channel.instance.publish(messages.raiseMaster);
  }

  /**
   * Puts the check off with callLater instead of running it in the midst of the event.
   */
  private lookAgain(): void {
    timer.callLater(this, this.checkRP);
  }

  private checkRP(): void {
    XiLianModel.instance.checkRP();
  }

  private getXilianReply([info]: Replied<typeof messages.info>): void {
    XiLianModel.instance.xiLianInfo = info;
  }

  /**
   * Merges into the parts already known, whereas getXilianReply replaces them all.
   */
  private updateXilian([change]: Replied<typeof messages.changed>): void {
    XiLianModel.instance.updateXiLian(change);
  }

  private actionReply([code]: Code): void {
    noticeError(code);
  }

  private equipXilianReply([code]: Code): void {
    // What a refused roll didn't bring must not be celebrated later.
    if (code !== 0) XiLianModel.instance.playXilianEff = false;
    noticeError(code);
  }
}
