/*
 * Asks the player a question and runs the action that belongs to the answer. setOpenParam keeps
 * the question, fills the texts and buttons, starts the countdown on the yes button and then lays
 * everything out. Both buttons end in answer, which forgets the question and closes before it runs
 * the action; closing in another way goes through turnedAway.
 */
import { GlobalData } from "../../base/GlobalData";
import type { AlertParam } from "./alerts";
import { centerChainArr } from "./arrange";
import { ConfirmDialogUI } from "./ui/ConfirmDialogUI";

const TOP = 104;
const LEAST_CONTENT = 90;
const MOST_CONTENT = 620;
const GAP = 20;
const BUTTON_GAP = 48;
const BOTTOM = 36;

/** The question that every feature can ask. */
export class ConfirmDialog extends ConfirmDialogUI {
  private question: AlertParam | null = null;
  /**
   * Seconds until yes can be tapped; it ends at -1, after the tick that frees the button.
   */
  private waiting = 0;

  protected override initialize(): void {
    super.initialize();
    const { style } = this.contentTxt;
    style.fontSize = 26;
    style.leading = 8;
    style.color = "#d8dde4";
    this.okBtn.on("click", this, this.confirm);
    this.cancelBtn.on("click", this, this.cancel);
    this.closeBtn?.on("click", this, this.turnedAway);
  }

  protected override setOpenParam(param: AlertParam | null): void {
    this.question = param;
    if (!param) return;
    const [title, content, okInfo, cancelInfo, showHint, tipText, noticeId, coolDown, align] = param;
    this.titleTxt.text = title;
    this.contentTxt.style.align = align === 0 ? "center" : "left";
    this.contentTxt.innerHTML = content;
    this.tipTxt.text = tipText ?? "";
    // The hint and closing by a press beside the dialog go together.
    this.hintTxt.visible = this.closeOnSide = showHint;
    this.muteBox.visible = noticeId > 0;
    // The dialog is reused, so a tick from the last question must not carry over.
    this.muteBox.selected = false;
    this.cancelBtn.visible = cancelInfo !== null;
    this.cancelBtn.label = cancelInfo?.[1] || "取消";
    this.okBtn.label = okInfo[1] || "确定";
    this.waiting = coolDown;
    this.countDown();
    // Comes last, because the layout depends on the texts and on which parts are visible.
    this.arrange();
  }

  override onClosed(type?: string): void {
    // Without this the countdown would go on after the dialog is gone.
    this.clearTimer(this, this.countDown);
    super.onClosed(type);
    if (type === "side") this.turnedAway();
  }

  /** Everything stands below what it follows, and the dialog is as high as it needs. */
  private arrange(): void {
    const text = this.contentTxt.contextHeight;
    // The panel is 90 to 620 high. A text of 40 gets 90 and starts at 25, in the middle; a text of
    // 700 gets 620, starts at 0 and has to be scrolled.
    const room = Math.min(MOST_CONTENT, Math.max(LEAST_CONTENT, text));
    this.contentTxt.height = text;
    this.contentTxt.y = Math.max(0, (room - text) / 2);
    this.contentPanel.height = room;
    this.contentPanel.scrollTo(0, 0);
    let y = TOP + room + GAP;
    if (this.tipTxt.text) {
      this.tipTxt.y = y;
      y += this.tipTxt.textHeight + GAP;
    }
    if (this.muteBox.visible) {
      const label = this.muteBox.text;
      // Box and label are centred as one piece, so the label's width counts too.
      this.muteBox.pos((this.width - this.muteBox.width - label.textWidth) / 2, y);
      y += this.muteBox.height + GAP;
    }
    const buttons = this.cancelBtn.visible ? [this.cancelBtn, this.okBtn] : [this.okBtn];
    centerChainArr(this.width, buttons, BUTTON_GAP);
    for (const button of buttons) button.y = y;
    this.height = y + this.okBtn.height + BOTTOM;
    this.hintTxt.y = this.height + GAP;
  }

  /**
   * Calls itself once a second while time is left. From 2 the label goes "(2)", "(1)", then plain,
   * and only then is the button enabled; from 0 it is enabled at once.
   */
  private countDown(): void {
    const label = this.question?.[2][1] || "确定";
    this.okBtn.disabled = this.waiting > 0;
    this.okBtn.label = this.waiting > 0 ? `${label}(${this.waiting})` : label;
    if (this.waiting > 0) this.timerOnce(1000, this, this.countDown);
    this.waiting--;
  }

  private confirm(): void {
    const question = this.question;
    // Only a yes is remembered, under the notice id at index 6 of the question.
    if (question && this.muteBox.selected) GlobalData.noMoreNoticeArr[question[6]] = true;
    this.answer(question?.[2][0]);
  }

  private cancel(): void {
    this.answer(this.question?.[3]?.[0]);
  }

  /** Closed without an answer, which some questions take for one. */
  private turnedAway(): void {
    const [, , okInfo, cancelInfo] = this.question ?? [];
    // The third entry of a button's info makes closing count as that button. The no is looked at
    // first; if neither has it, no action runs.
    if (cancelInfo?.[2]) this.cancel();
    else if (okInfo?.[2]) this.confirm();
    this.question = null;
  }

  /** The action may ask the next question, so this one has to be gone before. */
  private answer(action: (() => void) | null | undefined): void {
    // The caller has already read the action, so nothing is lost here, and a second tap finds no
    // action to run again.
    this.question = null;
    this.close();
    action?.();
  }
}
