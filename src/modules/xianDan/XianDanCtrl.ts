/*
 * Carries elixir messages between the server and XianDanModel: public methods publish requests,
 * private ones take the replies. Setup subscribes, then asks for the use record of each kind and
 * for the held list; those two replies fill the model, which recomputes its red points and fires
 * its events. The replies to taking elixirs leave the counts alone.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { isDanYao } from "../common/itemIds";
import { XianDanCfg } from "../config/XianDanCfg";
import { ownCounts } from "../item/ownCounts";
import { codeDispose } from "../notice/noticeError";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import * as messages from "./messages";
import { ELIXIRS, XianDanModel } from "./XianDanModel";

/**
 * Null says that the id is no elixir, which differs from 0, an elixir of which none is held.
 */
const heldCount = (itemId: number): number | null =>
  isDanYao(itemId) ? XianDanModel.instance.getItemCountById(itemId) : null;

export class XianDanCtrl extends BaseCtrl {
  static get instance(): XianDanCtrl {
    return BaseCtrl.single(XianDanCtrl);
  }

  override setup(): void {
    const channel = Channel.instance;
    // Subscriptions come before the requests at the end of setup, so no reply can find its handler
    // missing.
    channel.subscribe(messages.elixirs, this, this.getXianDanListReply);
    channel.subscribe(messages.use, this, this.getXianDanInfoReply);
    channel.subscribe(messages.allTaken, this, this.oneKeyUseXianDanReply);
    channel.subscribe(messages.oneTaken, this, this.UseXianDanReply);
    // Each of these can change what is usable without an elixir message: the position sets the
    // limit per elixir, the VIP level the limit per day, and the function must be open at all.
    for (const event of ["MAGIC_POSITION_UPDATE", "VIP_UPDATE", "FUNC_OPEN_UPDATE"] as const) {
      GlobalData.dispatcher.on(event, this, this.checkRP);
    }
    // heldCount is one constant function, so includes recognises it and a second setup doesn't add
    // it again.
    if (!ownCounts.includes(heldCount)) ownCounts.push(heldCount);
    for (const kind of XianDanCfg.instance.sIds) this.getXianDanInfo(kind);
    this.getXianDanList();
  }

  override redDotInit(): void {
    RedPointCtrl.instance.registerFuncIDProperty(ELIXIRS, "xianDanRP");
  }

  getXianDanInfo(kind: number): void {
    Channel.instance.publish(messages.askUse, [kind]);
  }

  getXianDanList(): void {
    Channel.instance.publish(messages.askElixirs);
  }

  oneKeyUseXianDan(kind: number): void {
    Channel.instance.publish(messages.takeAll, [kind]);
  }

  UseXianDan(entry: messages.Counted): void {
    Channel.instance.publish(messages.takeOne, [entry]);
  }

  private checkRP(): void {
    XianDanModel.instance.checkRP();
  }

  private getXianDanListReply([items]: readonly [items: readonly messages.Counted[]]): void {
    XianDanModel.instance.items = items;
  }

  private getXianDanInfoReply(record: messages.KindUse): void {
    XianDanModel.instance.updateInfo(record);
  }

  private oneKeyUseXianDanReply([code]: readonly [code: number]): void {
    codeDispose(code, "使用成功");
  }

  /** What has been taken shows by itself. */
  private UseXianDanReply(): void {}
}
