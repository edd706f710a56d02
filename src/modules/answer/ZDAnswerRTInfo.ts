/*
 * Shows the end of the quiz, the paid time that is left and the progress through the questions.
 * Messages set the values afresh through take, and between them a one-second tick carries the paid
 * time on locally. Both write the same counter, so the server's figure replaces the local count
 * whenever a message is announced.
 */
import { GlobalData } from "../../base/GlobalData";
import { ruleHelp } from "../common/alerts";
import { COLOR_RED, COLOR_WHITE } from "../common/colours";
import { msToMMSS, timeStampToMMSS } from "../common/timeFormats";
import { AnswerModel } from "./AnswerModel";
import { ZDAnswerRTInfoUI } from "./ui/ZDAnswerRTInfoUI";

const OVER_THE_WORLD = 3;
const TOP = 50;
const SECOND = 1000;
const RULES = 20921;

/** How long the quiz goes on, how long staying pays, and how many questions have been asked. */
export class ZDAnswerRTInfo extends ZDAnswerRTInfoUI {
  /**
   * Milliseconds of paid time already used, as last reported and then counted on by tick.
   */
  private used = 0;

  protected override initialize(): void {
    super.initialize();
    this.layer = OVER_THE_WORLD;
    this.closeByOthers = false;
    this.right = 0;
    this.top = TOP;
    this.btnRule.on("click", this, () => ruleHelp(RULES));
  }

  protected override addListeners(): void {
    super.addListeners();
    // The const assertion keeps the three names as literal types; without it they would widen to
    // string.
    for (const event of ["FAMILY_QUESTION_INFO", "FamilyQuestionRewardsInfo", "FAMILY_QUESTION_MEMBERINFO"] as const) {
      this.addAutoListener(GlobalData.dispatcher, event, this, this.take);
    }
    this.timerLoop(SECOND, this, this.tick);
  }

  protected override removeListeners(): void {
    this.clearTimer(this, this.tick);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    this.take();
  }

  private take(): void {
    const { getHangTime, getQuestionProgressInfo } = AnswerModel.instance;
    const [asked, all] = getQuestionProgressInfo;
    // The used time is taken over here and not in tick, which would otherwise fall back to the
    // reported figure every second.
    this.used = getHangTime[1];
    this.txtAnswerNum.text = `${asked}/${all}`;
    // The count turns red once the last question has been asked: 7/20 is white, 20/20 is red.
    this.txtAnswerNum.color = asked >= all ? COLOR_RED : COLOR_WHITE;
    this.tick();
  }

  private tick(): void {
    const { getEndTime, getHangTime } = AnswerModel.instance;
    const [runs, , longest] = getHangTime;
    this.txtEndTime.text = timeStampToMMSS(getEndTime);
    if (!runs) return;
    // The cap keeps the remainder from going below zero: with longest 600000 and 599500 used, the
    // sum 600500 is cut to 600000 and 0 is left.
    this.used = Math.min(longest, this.used + SECOND);
    this.txtPartyTime.text = msToMMSS(longest - this.used);
  }
}
