/*
 * Carries the talk with the server about heads and frames. Incoming lists go straight into
 * PlayerHeadModel, which works out the red dots and tells the views, while `activate` and `wear`
 * just send and change nothing locally. What the player sees therefore changes when the server's
 * list arrives, not at the click.
 */
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { AttrUtil } from "../common/AttrUtil";
import { BaseCtrl } from "../common/BaseCtrl";
import { WindowManager } from "../core/WindowManager";
import { noticeError } from "../notice/noticeError";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import * as messages from "./messages";
import { PlayerHeadModel } from "./PlayerHeadModel";
import { attrsAt, pieceOf } from "./pieces";

const HEADS = 238;
const OBTAINED = 901308;
/**
 * Indexed by kind, and kinds count from 1: kind 2 is announced as "head_shot".
 */
const ANNOUNCED_AS = ["", "head_icon", "head_shot", "chat_icon"];

export class PlayerHeadCtrl extends BaseCtrl {
  static get instance(): PlayerHeadCtrl {
    return BaseCtrl.single(PlayerHeadCtrl);
  }

  override setup(): void {
    const channel = Channel.instance;
    // Both messages have the same shape and each replaces all that the model holds.
    for (const state of [messages.heads, messages.headsChanged]) {
      channel.subscribe(state, this, (heads) => PlayerHeadModel.instance.save(heads));
    }
    channel.subscribe(messages.headActivated, this, this.activated);
    channel.subscribe(messages.headWorn, this, ([code]) => {
      if (code !== 0) noticeError(code);
    });
    // What can be paid for depends on the bag, so the dots are worked out again, deferred instead
    // of inside the bag's own event.
    GlobalData.dispatcher.on("BAG_UPDATE", this, () => timer.callLater(this, this.checkRP));
    // Asked last, so that the subscriptions stand before an answer can come.
    channel.publish(messages.askHeads);
  }

  override redDotInit(): void {
    RedPointCtrl.instance.registerFuncIDProperty(HEADS, "playerHeadRP");
  }

  /**
   * Serves both for getting a piece and for raising one; the panel sends the same request from
   * either button.
   */
  activate(kind: number, id: number): void {
    Channel.instance.publish(messages.activateHead, [kind, id]);
  }

  wear(kind: number, id: number): void {
    Channel.instance.publish(messages.wearHead, [kind, id]);
  }

  private activated([code, kind, id]: Replied<typeof messages.headActivated>): void {
    if (code !== 0) {
      noticeError(code);
      return;
    }
    const piece = pieceOf(kind, id);
    // The reply names no level, so the one that the model holds by now decides which attributes
    // are shown.
    const attrs = attrsAt(piece, PlayerHeadModel.instance.getShowDatabyid(id)[2]);
    const attrdatas = attrs.flatMap((attr) => AttrUtil.getResultByAttr(attr));
    WindowManager.instance.openDialog(OBTAINED, { type: ANNOUNCED_AS[kind], id, src: piece?.src ?? "", attrdatas });
  }

  /**
   * The model goes first, because the views read its red kinds when they hear the event.
   */
  private checkRP(): void {
    PlayerHeadModel.instance.checkRP();
    GlobalData.dispatcher.event("PLAYER_HEAD_UPDATE");
  }
}
