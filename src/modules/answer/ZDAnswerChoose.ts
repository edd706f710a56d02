/*
 * Shows the current question with its two answers and lets the player pick a side by tapping one.
 * What it draws is read anew from AnswerModel: dispatcher events and a one-second timer only tell
 * it to look again, and opening it draws everything once. A tap goes the other way, into the
 * model, and the pictures are then redrawn from there.
 */
import { GlobalData } from "../../base/GlobalData";
import { timeStampToS } from "../common/timeFormats";
import { AnswerModel, Side } from "./AnswerModel";
import { ZDAnswerChooseUI } from "./ui/ZDAnswerChooseUI";

const OVER_THE_WORLD = 3;
const SECOND = 1000;

/** The question, and the two sides that answer it. */
export class ZDAnswerChoose extends ZDAnswerChooseUI {
  protected override initialize(): void {
    super.initialize();
    this.layer = OVER_THE_WORLD;
    this.closeByOthers = false;
    this.centerX = 0;
    this.imgA.on("click", this, this.choose, [Side.left]);
    this.imgB.on("click", this, this.choose, [Side.right]);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "ZD_ANSWER_PANEL_OPEN", this, this.place);
    this.addAutoListener(dispatcher, "FamilyQuestionArriveSide", this, this.showSide);
    this.addAutoListener(dispatcher, "FAMILY_QUESTION_INFO", this, this.showQuestion);
    this.timerLoop(SECOND, this, this.showSeconds);
  }

  protected override removeListeners(): void {
    // The loop was started by hand in addListeners, so it is ended here with the same caller and
    // method.
    this.clearTimer(this, this.showSeconds);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    this.place();
    this.showQuestion();
    this.showSide();
  }

  private place(): void {
    this.bottom = AnswerModel.instance.getBottmStartValue;
  }

  private choose(side: Side): void {
    AnswerModel.instance.chooseAnswer(side);
    this.showSide();
  }

  /**
   * getSide is read as a value, not called. The chosen picture ends in 2 and the other in 1:
   * Side.left gives a02 and b01, and with neither side chosen both end in 1.
   */
  private showSide(): void {
    const { getSide } = AnswerModel.instance;
    this.imgA.skin = `jiazudati/img_jzdt_xuanxianga0${getSide === Side.left ? 2 : 1}.png`;
    this.imgB.skin = `jiazudati/img_jzdt_xuanxiangb0${getSide === Side.right ? 2 : 1}.png`;
  }

  /**
   * While the model holds no question, the defaults put a notice in place of the text and leave
   * both answers blank.
   */
  private showQuestion(): void {
    const [, text = "题目即将公布", left = "", right = ""] = AnswerModel.instance.question ?? [];
    this.questionTxt.text = text;
    this.leftTxt.text = left;
    this.rightTxt.text = right;
    this.showSeconds();
  }

  private showSeconds(): void {
    const { question } = AnswerModel.instance;
    this.secondsTxt.text = question ? `${timeStampToS(question[4])}` : "";
  }
}
