/*
 * Turns the notes given on opening into lines of text, each with the item's name in its colour and
 * its count. The notes keep the order in which they arrive.
 */
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { getColorById, getNameById } from "../common/items";
import type { Note } from "./messages";
import { RotaryRecordAlertUI } from "./ui/wheelViews";

/** What the player has won at a wheel, the latest first. */
export class RotaryRecordAlert extends RotaryRecordAlertUI {
  protected override initialize(): void {
    super.initialize();
    Object.assign(this.lines, { fontSize: 24, color: "#ffffff" });
  }

  protected override setOpenParam(param: readonly [notes: readonly Note[]] | null): void {
    // Opened without a parameter, the list is empty.
    this.lines.texts = (param?.[0] ?? []).map(([itemId, count]) => {
      const item = formatHtmlStrByColor(getColorById(itemId), `${getNameById(itemId)}*${count}`);
      return `天赐鸿福,抽奖获得了${item}`;
    });
    // A new list begins at its top, wherever the former one was left.
    this.lines.scrollTo(0, 0);
  }
}
