/*
 * Stands between the channel and the wish model. Incoming state and wins go to the model, which
 * then tells the pages by events, while the answer to a draw opens the result window or reports
 * its code. Requests are sent without waiting: whatever they bring comes back through the
 * subscriptions made in setup().
 */
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { WindowManager } from "../core/WindowManager";
import { noticeError } from "../notice/noticeError";
import { ActivityCizhouWishGameModel } from "./ActivityCizhouWishGameModel";
import * as messages from "./messages";

/**
 * One of the two window numbers of DrawGains, which takes this one to mean wishes.
 */
const RESULT = 2689;

export class ActivityCizhouWishGameCtrl extends BaseCtrl {
  static get instance(): ActivityCizhouWishGameCtrl {
    return BaseCtrl.single(ActivityCizhouWishGameCtrl);
  }

  override setup(): void {
    const model = (): ActivityCizhouWishGameModel => ActivityCizhouWishGameModel.instance;
    Channel.instance
      .subscribe(messages.wishes, this, (info: messages.DrawState) => model().parseActivityInfo(info))
      .subscribe(messages.wishWins, this, (wins: readonly [readonly messages.Win[]]) => model().PareseLogsInfo(wins))
      .subscribe(messages.bagOpened, this, ([code]: readonly [code: number]) => noticeError(code))
      .subscribe(messages.wishDrawn, this, ([code, count, rewards]: messages.Drawn) => {
        // The count goes along with the rewards because the result window offers the same number
        // of draws again.
        if (code === 0) WindowManager.instance.openDialog(RESULT, [count, rewards]);
        else noticeError(code);
      });
  }

  override redDotInit(): void {
    ActivityCizhouWishGameModel.instance.redDotInit();
  }

  sendInfo(): void {
    Channel.instance.publish(messages.askWishes);
  }

  reqActivityGameBottleLottery(count: number): void {
    Channel.instance.publish(messages.drawWish, [count]);
  }

  /**
   * One item is taken unless a count is given. The answer is a bare code, without the bag or the
   * item.
   */
  reqActivityGameBottleReward(bottleId: number, itemId: number, count = 1): void {
    Channel.instance.publish(messages.openBag, [bottleId, itemId, count]);
  }
}
