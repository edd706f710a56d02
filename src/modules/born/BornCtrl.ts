/*
 * Carries the rebirth messages between the server and BornModel. Requests go out without waiting
 * for an answer; the level and tasks change only when an info message is handed to the model's
 * updateInfo. The replies that hold just a code lead to a notice, and on 0 some also raise an
 * event or close a window. setup subscribes the handlers before it sends the first request, so
 * that the answer finds a listener.
 */
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { WindowManager } from "../core/WindowManager";
import { codeDispose } from "../notice/noticeError";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { BornModel } from "./BornModel";
import * as messages from "./messages";

type Code = readonly [code: number];

const REBIRTH = 26;
const PILL_ALERT = 42;

/** Speaks with the server about the player's rebirth. */
export class BornCtrl extends BaseCtrl {
  static get instance(): BornCtrl {
    return BaseCtrl.single(BornCtrl);
  }

  override setup(): void {
    const channel = Channel.instance;
    channel.subscribe(messages.eraInfo, this, this.getEraInfoReply);
    channel.subscribe(messages.eraChanged, this, this.updateInfo);
    channel.subscribe(messages.advanced, this, this.errReply);
    channel.subscribe(messages.pillTaken, this, this.fastEraReply);
    channel.subscribe(messages.eraTaskClaimed, this, this.drawEraTaskReply);
    GlobalData.dispatcher.on("BAG_UPDATE", this, this.bagChanged);
    this.getEraInfo();
  }

  override redDotInit(): void {
    RedPointCtrl.instance.registerFuncIDProperty(REBIRTH, "bornRP");
  }

  getEraInfo(): void {
    Channel.instance.publish(messages.askEraInfo);
  }

  /** Advances to the next level. */
  era(): void {
    Channel.instance.publish(messages.advance);
  }

  /** Takes the pill that does all tasks of the level. */
  fastEra(): void {
    Channel.instance.publish(messages.takePill);
  }

  drawEraTask(id: number): void {
    Channel.instance.publish(messages.claimEraTask, [id]);
  }

  private bagChanged(): void {
    // The bag event only schedules the check, because the red point also depends on how many pills
    // the bag holds.
    timer.callLater(this, this.checkRP);
  }

  private checkRP(): void {
    BornModel.instance.checkRP();
  }

  /**
   * An empty reply is logged and leaves the level and tasks of the model as they were.
   */
  private getEraInfoReply(info: messages.EraInfo | null): void {
    if (info) BornModel.instance.updateInfo(info);
    else console.error("协议 ", messages.eraInfo, " 转职信息返回包为空");
  }

  private updateInfo(info: messages.EraInfo | null): void {
    if (info) BornModel.instance.updateInfo(info);
    else console.error("协议 ", messages.eraChanged, " 转职信息更新包为空");
  }

  private errReply([code]: Code): void {
    codeDispose(code, "转职成功");
    // This starts the celebration alone. The new level comes by way of updateInfo, so nothing here
    // touches the model.
    if (code === 0) GlobalData.dispatcher.event("BORN_EFFECT");
  }

  private fastEraReply([code]: Code): void {
    // A refused pill leaves the alert open, and codeDispose still gets the code.
    if (code === 0) WindowManager.instance.close(PILL_ALERT);
    codeDispose(code, "使用成功");
  }

  private drawEraTaskReply([code]: Code): void {
    codeDispose(code, "领取成功");
  }
}
