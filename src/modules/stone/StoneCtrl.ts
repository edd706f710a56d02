/*
 * Sends the player's gem requests and turns the server's answers into model updates, notices and
 * global events. Requests return nothing: the outcome comes later in a subscribed message, where
 * code 0 means success. Gem data goes whole into StoneModel, which announces it with STONE_UPDATA,
 * while the answers to single actions serve the notice, the red dot and the effect that StonePanel
 * plays.
 */
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { codeDispose, noticeError } from "../notice/noticeError";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import * as messages from "./messages";
import { StoneModel } from "./StoneModel";

type Code = readonly [code: number];

/**
 * These can change what findAction finds for a part, through the parts worn, the gems held or the
 * right to the exclusive pit, so each calls for a new look at the dot.
 */
const CAUSES = ["PLAYER_WEAR_EQUIPS", "PLAYER_EQUIPS_INITED", "BAG_UPDATE", "BAG_DATA_GOT", "VIP_UPDATE"] as const;
/** What the server has done for a part, by the numbers of its answer. */
const DONE = ["镶嵌成功", "替换成功", "升级成功"];

/** Speaks with the server about gems. */
export class StoneCtrl extends BaseCtrl {
  static get instance(): StoneCtrl {
    return BaseCtrl.single(StoneCtrl);
  }

  override setup(): void {
    const channel = Channel.instance;
    channel.subscribe(messages.info, this, this.infoReply);
    channel.subscribe(messages.changed, this, this.infoReply);
    channel.subscribe(messages.inlaid, this, this.inlayGem);
    channel.subscribe(messages.raised, this, this.refineGem);
    channel.subscribe(messages.masterRaised, this, this.riseGem);
    channel.subscribe(messages.oneKeyDone, this, this.oneKeyRefineGemReply);
    for (const cause of CAUSES) GlobalData.dispatcher.on(cause, this, this.lookAgain);
    // Asked last, when the handler for the answer is already in place.
    channel.publish(messages.askInfo);
  }

  /** Puts a gem of the bag into a pit, in place of the one that may be there. */
  inlay(part: number, pit: number, gemId: number): void {
    // Noted before sending, because the handler of the answer reads only a code and the pit may
    // hold the new gem by then. An occupied pit gives 1 and the notice of a replacement, an empty
    // one 0.
    StoneModel.instance.inlay = StoneModel.instance.gemIn(part, pit) > 0 ? 1 : 0;
    Channel.instance.publish(messages.inlay, [part, pit, gemId]);
  }

  upGrade(part: number, pit: number): void {
    Channel.instance.publish(messages.raise, [part, pit]);
  }

  upGradeMaster(): void {
    Channel.instance.publish(messages.raiseMaster);
  }

  oneKeyHandler(args: readonly [part: number]): void {
    Channel.instance.publish(messages.oneKey, args);
  }

  private lookAgain(): void {
    timer.callLater(this, this.setDotDis);
  }

  private setDotDis(): void {
    StoneModel.instance.setDotDis();
  }

  private infoReply(info: messages.StoneInfo): void {
    StoneModel.instance.updataValue(info);
  }

  private inlayGem([code]: Code): void {
    if (code === 0) this.tell("UP_EFFECT");
    codeDispose(code, StoneModel.instance.inlay === 0 ? "镶嵌成功" : "替换成功");
    this.setDotDis();
  }

  private refineGem([code]: Code): void {
    codeDispose(code, "升级成功");
    if (code === 0) this.tell("UP_EFFECT");
    this.setDotDis();
  }

  private riseGem([code]: Code): void {
    codeDispose(code, "宝石大师升级成功");
    this.setDotDis();
  }

  private oneKeyRefineGemReply([code, action, pit]: Replied<typeof messages.oneKeyDone>): void {
    noticeError(code);
    if (code !== 0) return;
    // The answer counts from 0: 2 is a raised gem here, while RAISE in gemActions is 3. A number
    // outside the list gives no notice, but the effect still plays.
    const done = DONE[action];
    if (done) SystemNoticeManager.instance.addNotice(done);
    this.setDotDis();
    // Has to be set before the event goes out, since StonePanel reads it in its handler.
    StoneModel.instance.oneKeyPit = pit;
    this.tell("ONEKEY_UP_EFFECT");
  }

  private tell(effect: "UP_EFFECT" | "ONEKEY_UP_EFFECT"): void {
    GlobalData.dispatcher.event("UP_MASTER");
    GlobalData.dispatcher.event(effect);
  }
}
