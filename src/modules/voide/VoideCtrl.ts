/*
 * Connects the videos to the server and to the platform's player. The videos message is the only
 * one that changes the model; the answers to claims carry just a code for the notice. After a
 * video has been shown the state is asked for again, so the count of videos is the server's and
 * isn't raised here.
 */
import { GlobalData } from "../../base/GlobalData";
import { PlatParams } from "../../base/platform/PlatParams";
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { FuncOpenCtrl } from "../funcOpen/FuncOpenCtrl";
import { noticeError } from "../notice/noticeError";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import * as messages from "./messages";
import { VoideModel } from "./VoideModel";

const FUNCTION = 7710;

/** Shows videos and claims what they bring. */
export class VoideCtrl extends BaseCtrl {
  static get instance(): VoideCtrl {
    return BaseCtrl.single(VoideCtrl);
  }

  override setup(): void {
    const refused = ([code]: readonly [code: number]): void => noticeError(code);
    Channel.instance.subscribe(messages.videos, this, (state) => VoideModel.instance.initData(state));
    Channel.instance.subscribe(messages.milestoneClaimed, this, refused);
    Channel.instance.subscribe(messages.videoClaimed, this, refused);
    // Ties the request for the state to the function in FuncOpenCtrl.
    FuncOpenCtrl.instance.registeFuncReq(FUNCTION, messages.askVideos);
    // The red dots depend on the function being open, so they are worked out again even when no
    // new video state has come.
    GlobalData.dispatcher.on("FUNC_OPEN_UPDATE", this, () => VoideModel.instance.checkRp());
    // Sent after the subscriptions, so that a handler is there for the answer.
    this.ReqAdvertisementInfo();
  }

  override redDotInit(): void {
    RedPointCtrl.instance.registerFuncIDPropertys(FUNCTION, ["voideRp", "voideListRp"]);
  }

  ReqAdvertisementInfo(): void {
    Channel.instance.publish(messages.askVideos);
  }

  ReqAdvertisementReward(): void {
    Channel.instance.publish(messages.claimMilestone);
  }

  claimVideo(id: number): void {
    Channel.instance.publish(messages.claimVideo, [id]);
  }

  /** The server hears from the host itself what was watched. */
  watch(): void {
    // Without an sdk nothing happens, not even a notice.
    PlatParams.sdk?.watchVideo((status) => {
      if (status === 0) this.ReqAdvertisementInfo();
      else SystemNoticeManager.instance.addNotice("暂时没有可观看的视频", true);
    });
  }
}
