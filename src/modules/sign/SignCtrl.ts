/*
 * Carries sign-in, app activity and rebate messages between the server and SignModel. setup()
 * subscribes to the replies and fills signFacts, through which other modules can ask about the
 * activity. The remaining methods send requests and don't wait; results come back through the
 * subscriptions.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { noticeError } from "../notice/noticeError";
import { signFacts } from "./facts";
import * as messages from "./messages";
import { SignModel } from "./SignModel";
import type { SignTrack } from "./tracks";

export class SignCtrl extends BaseCtrl {
  static get instance(): SignCtrl {
    return BaseCtrl.single(SignCtrl);
  }

  override setup(): void {
    const model = () => SignModel.instance;
    const say = ([code]: readonly [code: number]): void => noticeError(code);
    Channel.instance
      .subscribe(messages.signState, this, (told) => model().getSign(told))
      .subscribe(messages.signed, this, ([code]) => {
        if (code !== 0) noticeError(code);
        // Stored before the event goes out, so that listeners can read the code. A code other than
        // 0 is noticed first, yet the event and showSignReward() still follow.
        model().SignReply = code;
        GlobalData.dispatcher.event("SIGN_REPLY");
        model().showSignReward();
      })
      .subscribe(messages.appActivity, this, (told) => model().initActivityData(told))
      .subscribe(messages.appActivityClaimed, this, say)
      .subscribe(messages.rebateClaimed, this, say);
    Object.assign(signFacts, {
      // Without an activity the start is infinite, so no moment counts as past it.
      start: () => model().activityData?.[2] ?? Number.POSITIVE_INFINITY,
      title: () => model().getTitle(),
    });
  }

  override requstData(): void {
    Channel.instance.publish(messages.askSign);
  }

  sign(track: SignTrack): void {
    // The model learns the track before the request leaves, so it is known when the reply arrives.
    SignModel.instance.startSign(track);
    Channel.instance.publish(messages.sign, [track.id]);
  }

  claimMilestone(index: number, track: SignTrack): void {
    Channel.instance.publish(messages.claimMilestone, [index, track.id]);
  }

  ReqZDGetActReward(): void {
    Channel.instance.publish(messages.claimAppActivity);
  }

  claimRebate(): void {
    Channel.instance.publish(messages.claimRebate);
  }
}
