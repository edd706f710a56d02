/*
 * Connects the gauntlet's messages with GlovesModel and the windows. Replies arrive through the
 * subscriptions made in setup: the full info goes into the model, which tells the views, while the
 * two code replies lead to an effect or an error notice. The other methods send requests and
 * return at once, so callers see a result only when the next info arrives.
 */
import { GlobalData } from "../../base/GlobalData";
import { PlatParams } from "../../base/platform/PlatParams";
import { timer } from "../../engine/time/Timer";
import { Channel } from "../../net/Channel";
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import { BaseCtrl } from "../common/BaseCtrl";
import { ACTIVATED, SuccessEffectCtrl } from "../common/SuccessEffectCtrl";
import { WindowManager } from "../core/WindowManager";
import { noticeError } from "../notice/noticeError";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { GlovesModel } from "./GlovesModel";
import * as messages from "./messages";

type Code = readonly [code: number];

const GAUNTLET = 241;
const [PANEL, OFFER] = [901016, 387];

export class GlovesCtrl extends BaseCtrl {
  static get instance(): GlovesCtrl {
    return BaseCtrl.single(GlovesCtrl);
  }

  override setup(): void {
    const channel = Channel.instance;
    channel.subscribe(messages.gauntlet, this, (info) => {
      GlovesModel.instance.glovesInfo = info;
    });
    // Carries a code and no levels, so the model stays as it is here; new jewel ids come with the
    // gauntlet message.
    channel.subscribe(messages.jewelPlaced, this, ([code]: Code) => {
      if (code === 0) SuccessEffectCtrl.instance.play(ACTIVATED);
      else noticeError(code);
    });
    channel.subscribe(messages.gauntletClaimed, this, ([code]: Code) => {
      if (code !== 0) noticeError(code);
    });
    // Held back with callLater so that the costs are not checked in the middle of the bag's own
    // event.
    GlobalData.dispatcher.on("BAG_UPDATE", this, () => timer.callLater(this, this.checkRP));
    // Sent last, when the handler for its answer is already in place.
    channel.publish(messages.askGauntlet);
  }

  override redDotInit(): void {
    for (const name of ["glovesRP", "glovesBuyRP"] as const)
      RedPointCtrl.instance.registerFuncIDProperty(GAUNTLET, name);
  }

  /** Leads to the offer, takes what has been paid for, or shows the gauntlet. */
  enter(): void {
    // State 0 claims the paid gauntlet, 1 opens the tab, and -1 or -2 opens the offer.
    const { state } = GlovesModel.instance;
    if (state === messages.State.bought) this.drawGauntlet();
    else if (state > messages.State.bought) BottomTabCtrl.instance.openTabByPanel(PANEL);
    else WindowManager.instance.open(OFFER);
  }

  inlayGauntlet(slot: number): void {
    Channel.instance.publish(messages.placeJewel, [slot]);
  }

  drawGauntlet(): void {
    Channel.instance.publish(messages.claimGauntlet);
  }

  ChangeGauntletDragonShow(id: number): void {
    Channel.instance.publish(messages.showDragon, [id]);
  }

  buy(product: number): void {
    PlatParams.pay(product);
  }

  checkRP(): void {
    GlovesModel.instance.checkRP();
  }
}
