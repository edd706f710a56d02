/*
 * Carries feedback between the server and FeedBackModel. Replies go into the model, which raises
 * the update event and sets the red dot; the panel and the model send their requests through the
 * short publishing methods. After a successful send the whole list is asked for again.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { noticeError } from "../notice/noticeError";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { FeedBackModel } from "./FeedBackModel";
import * as messages from "./messages";

/**
 * FeedBackModel and the window in feature.ts use the same number, so a change has to reach all
 * three.
 */
const FEEDBACK = 224;

export class FeedBackCtrl extends BaseCtrl {
  static get instance(): FeedBackCtrl {
    return BaseCtrl.single(FeedBackCtrl);
  }

  override setup(): void {
    Channel.instance
      .subscribe(messages.feedbackList, this, this.GetFeedbackListReply)
      .subscribe(messages.feedbackEntry, this, this.UpdateFeedback)
      .subscribe(messages.feedbackSent, this, this.SendFeedbackReply);
    // Entries may arrive while the function is still closed, which keeps the dot dark; this event
    // makes up for it once the function opens.
    GlobalData.dispatcher.on("FUNC_OPEN_UPDATE", this, this.functionsOpened);
    // Asked for last, when the handlers are in place for the reply.
    this.GetFeedbackList();
  }

  override redDotInit(): void {
    RedPointCtrl.instance.registerFuncIDProperty(FEEDBACK, "feedBackRP");
  }

  GetFeedbackList(): void {
    Channel.instance.publish(messages.askFeedback);
  }

  SendFeedback(type: number, text: string): void {
    Channel.instance.publish(messages.sendFeedback, [type, text]);
  }

  /**
   * Changes no state in the model: the entries stay as they are until the server sends them again.
   */
  ChangeFeedbackState(uuids: readonly string[]): void {
    Channel.instance.publish(messages.seeFeedback, [uuids]);
  }

  /** To the makers of the game; nobody answers. */
  sendSuggestion(category: number, text: string): void {
    Channel.instance.publish(messages.sendSuggestion, [category, text]);
  }

  private GetFeedbackListReply(body: readonly [readonly messages.Feedback[]]): void {
    FeedBackModel.instance.getInfo(body);
  }

  private UpdateFeedback(body: readonly [messages.Feedback]): void {
    FeedBackModel.instance.updateInfo(body);
  }

  private SendFeedbackReply([code]: readonly [code: number]): void {
    if (code !== 0) {
      // A refused text stays in the input, since the event that clears it isn't raised.
      noticeError(code);
      return;
    }
    SystemNoticeManager.instance.addNotice("提交成功");
    GlobalData.dispatcher.event("FEED_BACK_CLOSE");
    this.GetFeedbackList();
  }

  private functionsOpened(opened: readonly number[]): void {
    // Being named in the event isn't enough; the present state of the function decides.
    if (opened.includes(FEEDBACK) && FuncOpenModel.instance.getFuncIsOpen(FEEDBACK)) FeedBackModel.instance.setRP();
  }
}
