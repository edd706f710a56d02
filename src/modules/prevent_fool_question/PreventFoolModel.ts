/*
 * Holds the latest replies of the server and derives the current question, the end of the quiz and
 * the red dot from them. Each reply is stored before its event is raised, because listeners read
 * the model again while they handle it.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import type { Replied } from "../../net/message";
import { ModulesUtil } from "../common/ModulesUtil";
import { PreventFoolCfg } from "../config/PreventFoolCfg";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { questionAnswered, quizProgress } from "./messages";

export const QUIZ = 247;
const CLOSED = 2;
const LIT_UP_TO = 10;

/** How far the player has come in the quiz about swindlers. */
export class PreventFoolModel {
  static get instance(): PreventFoolModel {
    return ModulesUtil.getInstance(PreventFoolModel);
  }

  preventFoolReply: Replied<typeof quizProgress> | null = null;
  answerReply: Replied<typeof questionAnswered> | null = null;

  /** -1 until the server has told. */
  get id(): number {
    return this.preventFoolReply?.[0] ?? -1;
  }

  get question(): RowOf<"prevent_fool"> | null {
    return PreventFoolCfg.instance.getCfgById(this.id);
  }

  get completeQuestion(): boolean {
    // With two questions, progress 3 means finished, while the -1 before the first reply does not.
    return this.id > PreventFoolCfg.instance.maxLen;
  }

  getPreventFoolReply(reply: Replied<typeof quizProgress>): void {
    this.preventFoolReply = reply;
    // Must come before checkRP: after a short quiz the id, say 3, is still within LIT_UP_TO, and
    // only the closed function turns the dot off.
    if (this.completeQuestion) FuncOpenModel.instance.setActionOpen(QUIZ, CLOSED);
    GlobalData.dispatcher.event("PREVENTFOOL_UPDATE");
    this.checkRP();
  }

  getAnswerReply(reply: Replied<typeof questionAnswered>): void {
    this.answerReply = reply;
    GlobalData.dispatcher.event("PREVENTFOOL_ANSWER_UPDATE");
  }

  checkRP(): void {
    const isLit = FuncOpenModel.instance.getFuncNeedShow(QUIZ) && this.id <= LIT_UP_TO;
    RedPointCtrl.instance.setRPProperty("preventFoolRP", isLit);
  }
}
