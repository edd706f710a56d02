/*
 * Draws a right's name and four marks, matched to the flags by position; a flag that is absent
 * counts as not granted, and a null row leaves the marks unchanged.
 */
import { COLOR_GREEN, COLOR_RED } from "../common/colours";
import { FactionPostLimitsItemUI, type RightRow } from "./ui/FactionPostLimitsItemUI";

/** A right, and who has it. */
export class FactionPostLimitsItem extends FactionPostLimitsItemUI {
  override setData(right: RightRow | null): void {
    super.setData(right);
    if (!right) return;
    const [name, granted] = right;
    this.nameTxt.text = name;
    for (const [i, mark] of [this.mark0, this.mark1, this.mark2, this.mark3].entries()) {
      mark.text = granted[i] ? "√" : "×";
      mark.color = granted[i] ? COLOR_GREEN : COLOR_RED;
    }
  }
}
