/*
 * Runs the question dialog as a loop: ask paints the model's current question, choose sends one
 * answer, showAnswer marks the result when the reply event comes, and tick counts down and calls
 * ask again. The dialog does not decide which question follows. It reads the model's id anew, so
 * the same question returns unless new progress has arrived by the end of the countdown.
 */
import { GlobalData } from "../../base/GlobalData";
import { PreventFoolCfg } from "../config/PreventFoolCfg";
import { PreventFoolCtrl } from "./PreventFoolCtrl";
import { PreventFoolModel } from "./PreventFoolModel";
import { PreventFoolAlertUI } from "./ui/PreventFoolAlertUI";

const PAUSE = 5;
const RIGHT = "common/icon_dl_gou.png";
const WRONG = "prevent_fool/icon_fangpian_cuo.png";

/** One question after the other. Who is wrong sees what is right, and may answer again. */
export class PreventFoolAlert extends PreventFoolAlertUI {
  /**
   * 0 means not answered yet; 1 or 2 blocks further clicks until ask resets it.
   */
  private chosen: 0 | 1 | 2 = 0;
  private seconds = 0;

  protected override initialize(): void {
    super.initialize();
    this.answerA.on("click", this, this.choose, [1]);
    this.answerB.on("click", this, this.choose, [2]);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "PREVENTFOOL_ANSWER_UPDATE", this, this.showAnswer);
    // After a refusal there is no countdown: ask repaints at once and unlocks the buttons.
    this.addAutoListener(GlobalData.dispatcher, "PREVENTFOOL_REFUSED", this, this.ask);
  }

  protected override removeListeners(): void {
    // Without this the countdown could call ask on a dialog that is already closed.
    this.clearTimer(this, this.tick);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    this.ask();
  }

  private ask(): void {
    const { question, id } = PreventFoolModel.instance;
    // Without a row for the id, as after the last question, there is nothing to ask.
    if (!question) {
      this.close();
      return;
    }
    this.chosen = 0;
    this.placeTxt.text = `第${id}题 / 共${PreventFoolCfg.instance.maxLen}题`;
    this.question.text = question.question;
    this.answerA.label = `A.${question.answerA}`;
    this.answerB.label = `B.${question.answerB}`;
    this.answerA.selected = this.answerB.selected = false;
    this.icon1.visible = this.icon2.visible = this.tipTxt.visible = this.secondTxt.visible = false;
  }

  private choose(choice: 1 | 2): void {
    if (this.chosen) return;
    this.chosen = choice;
    this.answerA.selected = choice === 1;
    this.answerB.selected = choice === 2;
    PreventFoolCtrl.instance.answer(PreventFoolModel.instance.id, choice);
  }

  private showAnswer(): void {
    const [, , right] = PreventFoolModel.instance.answerReply ?? [0, 0, 0];
    for (const [i, mark] of [this.icon1, this.icon2].entries()) {
      // If 1 was chosen and 2 is right, icon1 gets the cross and icon2 the tick; a right choice
      // shows one tick only.
      mark.skin = i + 1 === right ? RIGHT : WRONG;
      mark.visible = i + 1 === right || i + 1 === this.chosen;
    }
    this.tipTxt.visible = right !== this.chosen;
    this.secondTxt.visible = true;
    // The direct call of tick below takes one off at once, so the first text says 5 and ask
    // follows five seconds later.
    this.seconds = PAUSE + 1;
    this.clearTimer(this, this.tick);
    this.timerLoop(1000, this, this.tick);
    this.tick();
  }

  private tick(): void {
    this.seconds--;
    // The visibility of tipTxt serves as the flag for a wrong answer, so it has to be set before
    // the first tick.
    this.secondTxt.text = this.tipTxt.visible ? `${this.seconds}秒后重新作答` : `${this.seconds}秒后跳转下一题`;
    if (this.seconds > 0) return;
    this.clearTimer(this, this.tick);
    this.ask();
  }
}
