/*
 * Shows the entries, sends checked text and tells the server which answers have been seen. The
 * panel keeps no entries of its own: FEED_BACK_UPDATE makes it read the model again, and
 * FEED_BACK_CLOSE empties the input after a successful send. Each opening starts afresh with no
 * text and type 0.
 */
import { GlobalData } from "../../base/GlobalData";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { FeedBackCtrl } from "./FeedBackCtrl";
import { FeedBackkItem } from "./FeedBackkItem";
import { FeedBackModel } from "./FeedBackModel";
import { ANSWERED } from "./messages";
import { FeedBackViewUI } from "./ui/FeedBackViewUI";

/** The line to the game's service, with all that has been said on it. */
export class FeedBackPanel extends FeedBackViewUI {
  /**
   * The literal types let the compiler check the names typeBtn0 to typeBtn3 that are built from
   * them.
   */
  private readonly types = [0, 1, 2, 3] as const;
  private type = 0;
  /** The answers that the server knows to be seen. */
  private told = "";

  protected override initialize(): void {
    super.initialize();
    const model = FeedBackModel.instance;
    Object.assign(this.desTxt.style, { fontSize: 20, leading: 8, color: "#b8bfc9", align: "center" });
    this.desTxt.innerHTML = model.desStr;
    this.inputTxt.prompt = `请写下${model.minInputChar}到${model.maxInputChar}个字`;
    this.inputTxt.maxChars = model.maxInputChar;
    this.list.itemRender = FeedBackkItem;
    this.list.spaceY = 10;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "FEED_BACK_UPDATE", this, this.update);
    this.addAutoListener(GlobalData.dispatcher, "FEED_BACK_CLOSE", this, this.clear);
    this.addAutoListener(this.inputTxt, "input", this, this.showCount);
    this.addAutoListener(this.sendBtn, "click", this, this.send);
    for (const type of this.types) this.addAutoListener(this[`typeBtn${type}`], "click", this, this.choose, [type]);
  }

  override onOpened(): void {
    super.onOpened();
    this.clear();
    this.choose(0);
    // Must come before update, so that answers still unseen are reported again on each opening.
    this.told = "";
    this.update();
  }

  private clear(): void {
    this.inputTxt.text = "";
    this.showCount();
  }

  private choose(type: number): void {
    this.type = type;
    for (const known of this.types) this[`typeBtn${known}`].selected = known === type;
  }

  private showCount(): void {
    this.countTxt.text = `${this.inputTxt.text.length}/${FeedBackModel.instance.maxInputChar}`;
  }

  /** What comes while the page is open has been seen. */
  private update(): void {
    this.showList();
    const unseen = FeedBackModel.instance.listDate
      .filter(([, , , , state]) => state === ANSWERED)
      .map(([uuid]) => uuid);
    // Each set of ids is reported once: with a and b answered, told becomes "a,b", and another
    // update with the same two sends nothing. A third answer changes the string and has all three
    // reported.
    if (unseen.length === 0 || this.told === unseen.join()) return;
    this.told = unseen.join();
    FeedBackModel.instance.ChangeFeedbackState();
  }

  private showList(): void {
    const entries = FeedBackModel.instance.listDate;
    // Shows the last entry of the model at the top; toReversed makes a copy, so the model's order
    // stays.
    this.list.datas = entries.toReversed();
    this.emptyTxt.visible = entries.length === 0;
    this.leftTxt.text = `今日还可提交${this.timesLeft}次`;
  }

  /**
   * Counted from the entries in the model, so the number falls only when a new one has arrived.
   * With 10 a day and 3 written today, 7 are left.
   */
  private get timesLeft(): number {
    const { listDate, cishu } = FeedBackModel.instance;
    // The server's clock gives the moment, but both dates are taken in the device's time zone, so
    // the day turns at local midnight.
    const today = new Date(GlobalData.serverTime).toDateString();
    return Math.max(0, cishu - listDate.filter(([, , , time]) => new Date(time).toDateString() === today).length);
  }

  private send(): void {
    const { minInputChar, maxInputChar } = FeedBackModel.instance;
    // Spaces at the ends don't count: with a minimum of 5, four letters and two blanks are
    // refused.
    const text = this.inputTxt.text.trim();
    const isRight = text.length >= minInputChar && text.length <= maxInputChar;
    // The length is judged first, so the notice about the daily limit is met only with a text of
    // the right length.
    const refusal = isRight ? (this.timesLeft > 0 ? "" : "今日提交次数已用完") : this.inputTxt.prompt;
    if (refusal) SystemNoticeManager.instance.addNotice(refusal, true);
    else FeedBackCtrl.instance.SendFeedback(this.type, text);
  }
}
