/*
 * Connects the quiz with the server: it asks for the progress at setup, sends the player's choices
 * and passes replies on to PreventFoolModel, which raises the events that the windows listen to.
 * It keeps no quiz state itself.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { noticeError } from "../notice/noticeError";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { answerQuestion, askQuiz, questionAnswered, quizProgress } from "./messages";
import { PreventFoolModel, QUIZ } from "./PreventFoolModel";

export class PreventFoolCtrl extends BaseCtrl {
  static get instance(): PreventFoolCtrl {
    return BaseCtrl.single(PreventFoolCtrl);
  }

  override setup(): void {
    Channel.instance.subscribe(quizProgress, this, this.progressed).subscribe(questionAnswered, this, this.answered);
    GlobalData.dispatcher.on("FUNC_OPEN_UPDATE", this, () => PreventFoolModel.instance.checkRP());
    // Sent after the subscriptions, so that the reply finds its handler in place.
    Channel.instance.publish(askQuiz);
  }

  override redDotInit(): void {
    RedPointCtrl.instance.registerFuncIDProperty(QUIZ, "preventFoolRP");
  }

  answer(question: number, choice: 1 | 2): void {
    Channel.instance.publish(answerQuestion, [question, choice]);
  }

  private progressed(reply: Replied<typeof quizProgress>): void {
    PreventFoolModel.instance.getPreventFoolReply(reply);
  }

  private answered(reply: Replied<typeof questionAnswered>): void {
    // Any code but 0 is a refusal. The model then keeps its former reply, and the event alone
    // makes the dialog ask again.
    if (reply[0] !== 0) {
      noticeError(reply[0]);
      GlobalData.dispatcher.event("PREVENTFOOL_REFUSED");
    } else PreventFoolModel.instance.getAnswerReply(reply);
  }
}
