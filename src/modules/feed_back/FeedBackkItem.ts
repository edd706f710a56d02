/*
 * Fills one entry and stacks its three texts by their measured heights, so the item grows with
 * what was written.
 */
import type { Feedback } from "./messages";
import { FeedBackItemUI } from "./ui/FeedBackItemUI";

const GAP = 5;
const BELOW = 15;

/** What the player has written, what the service has answered, and when. */
export class FeedBackkItem extends FeedBackItemUI {
  override setData(entry: Feedback | null): void {
    super.setData(entry);
    if (entry) this.showText(entry);
  }

  private showText([, text, answer, time]: Feedback): void {
    this.ideaTxt.text = `意见:${text}`;
    this.answerTxt.text = `答复:${answer}`;
    this.timeTxt.text = writtenAt(new Date(time));
    // The texts must be set before this, as their heights are read here. An idea at y 20 that is
    // 44 high puts the answer at 20 + 44 + 5 = 69.
    this.answerTxt.y = this.ideaTxt.y + this.ideaTxt.textHeight + GAP;
    this.timeTxt.y = this.answerTxt.y + this.answerTxt.textHeight + GAP;
    this.height = this.groundImg.height = this.timeTxt.y + this.timeTxt.textHeight + BELOW;
  }
}

const two = (value: number): string => `${value}`.padStart(2, "0");

function writtenAt(date: Date): string {
  // Months count from 0, hence the + 1. The hour isn't padded: 9:05:07.
  const day = [date.getFullYear(), two(date.getMonth() + 1), two(date.getDate())].join("-");
  return `${day} ${date.getHours()}:${two(date.getMinutes())}:${two(date.getSeconds())}`;
}
