import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { WindowManager } from "../core/WindowManager";
import { noticeError } from "../notice/noticeError";
import * as messages from "./messages";

const ITEMS = 900827;

/** Draws from the pools that the server keeps. */
export class DrawCtrl extends BaseCtrl {
  static get instance(): DrawCtrl {
    return BaseCtrl.single(DrawCtrl);
  }

  override setup(): void {
    Channel.instance.subscribe(messages.drawn, this, this.getDrawRes);
  }

  getDrawReq(poolId: number, count: number): void {
    Channel.instance.publish(messages.draw, [poolId, count]);
  }

  private getDrawRes(reply: Replied<typeof messages.drawn>): void {
    const [code, , , rewards] = reply;
    GlobalData.dispatcher.event("DRAW_RESFIELDS", [reply]);
    noticeError(code);
    if (code === 0) WindowManager.instance.openDialog(ITEMS, [rewards, "恭喜获得"]);
  }
}
