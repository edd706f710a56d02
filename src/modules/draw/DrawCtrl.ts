/*
 * Carries messages between the server and DrawModel for the card draw. The request methods only
 * publish and return; what the server answers arrives through the subscriptions made in setup,
 * which hand it to the model or show its code as a notice. A draw's answer takes the longest way:
 * it is stored, offered to the open page by an event, and told here only if nobody took it.
 * Changes in the bag recompute the red points.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { tellAtOnce } from "../bag/BagUtil";
import { BaseCtrl } from "../common/BaseCtrl";
import { DrawPoolCfg } from "../config/drawTables";
import { WindowManager } from "../core/WindowManager";
import { noticeError } from "../notice/noticeError";
import { registerCurrency } from "../player/currencies";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { DrawModel, SPACE_POINTS } from "./DrawModel";
import * as messages from "./messages";

const ITEMS = 900827;
const DRAW_COIN = 95430001;

/** Draws from the pools that the server keeps. */
export class DrawCtrl extends BaseCtrl {
  static get instance(): DrawCtrl {
    return BaseCtrl.single(DrawCtrl);
  }

  override setup(): void {
    const channel = Channel.instance;
    const { instance: model } = DrawModel;
    channel.subscribe(messages.poolState, this, (reply: Replied<typeof messages.poolState>) => {
      model.getPoolState(reply);
      model.checkPool();
    });
    channel.subscribe(messages.drawn, this, this.getDrawRes);
    channel.subscribe(messages.unitChosen, this, ([code]: Replied<typeof messages.unitChosen>) => noticeError(code));
    channel.subscribe(messages.gifts, this, (reply: Replied<typeof messages.gifts>) => model.getGiftState(reply));
    channel.subscribe(messages.giftClaimed, this, ([code]: Replied<typeof messages.giftClaimed>) => noticeError(code));
    channel.subscribe(messages.spaceGifts, this, (reply: Replied<typeof messages.spaceGifts>) =>
      model.spaceGift(reply),
    );
    channel.subscribe(messages.spaceGiftClaimed, this, ([code]: Replied<typeof messages.spaceGiftClaimed>) =>
      noticeError(code),
    );
    channel.subscribe(messages.drawCoins, this, this.UpdateXfCoinRes);
    // Registers a reader instead of a number, so whoever asks for this currency gets the amount
    // last stored by UpdateXfCoinRes.
    registerCurrency(DRAW_COIN, () => DrawModel.instance._XFCoin);
    GlobalData.dispatcher.on("BAG_UPDATE", this, this.bagChanged);
    const points = RedPointCtrl.instance;
    points.registeOneFuncId("drawRp", 391);
    // The red point of the spirit pool and those of the four gift pages all belong to one
    // function.
    for (const name of ["drawSpaceRp", ...SPACE_POINTS] as const) points.registeOneFuncId(name, 460);
    points.registeOneFuncId("drawLimitRp", 465);
    points.registeOneFuncId("drawjfRp", 902508);
    points.registeOneFuncId("drawfqRp", 902509);
    points.registeOneFuncId("drawoqRp", 902510);
  }

  getDrawReq(poolId: number, count: number): void {
    Channel.instance.publish(messages.draw, [poolId, count]);
  }

  DrawChooseUnitReq(unitId: number): void {
    Channel.instance.publish(messages.chooseUnit, [unitId]);
  }

  DrawBuyReq(type: number, gift: number): void {
    Channel.instance.publish(messages.claimGift, [type, gift]);
  }

  DrawTimesGiftBuyReq(gift: number): void {
    Channel.instance.publish(messages.claimSpaceGift, [gift]);
  }

  private getDrawRes(reply: Replied<typeof messages.drawn>): void {
    const [code, pool, , rewards] = reply;
    const { instance: model } = DrawModel;
    // Must come first: the event inside setDrawn lets an open page take the answer. If takeDrawn
    // still finds it further down, no page did, and the rewards are told at once.
    model.setDrawn(reply);
    noticeError(code);
    if (code !== 0) return;
    // Pools with a page of their own show their cards there.
    const funcId = DrawPoolCfg.instance.getConfig(pool)?.funcId ?? 0;
    // A pool without a config row counts as 0 too, so its rewards still appear in a dialog.
    if (funcId === 0) WindowManager.instance.openDialog(ITEMS, [rewards, "恭喜获得"]);
    else if (model.takeDrawn(funcId)) tellAtOnce(rewards);
  }

  private UpdateXfCoinRes([amount]: Replied<typeof messages.drawCoins>): void {
    // Stored before the event, so that listeners read the new amount.
    DrawModel.instance._XFCoin = amount;
    GlobalData.dispatcher.event("PLAYER_UPDATE_XFCOIN");
  }

  /** Draws and some gifts are paid with what lies there. */
  private bagChanged(): void {
    const { instance: model } = DrawModel;
    model.checkPool();
    model.giftRed();
    model.spaceRp();
  }
}
