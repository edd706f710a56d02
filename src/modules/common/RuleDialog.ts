import type { RuleParam } from "./alerts";
import { RuleDialogUI } from "./ui/RuleDialogUI";

const TOP = 100;
const BOTTOM = 40;
const LEAST_CONTENT = 160;
const MOST_CONTENT = 760;
const HINT_GAP = 20;

/** A long text with a title: rules and agreements. */
export class RuleDialog extends RuleDialogUI {
  protected override initialize(): void {
    super.initialize();
    const { style } = this.contentTxt;
    style.fontSize = 24;
    style.leading = 10;
    style.color = "#d8dde4";
  }

  protected override setOpenParam(param: RuleParam | null): void {
    const [title, html] = param ?? ["", ""];
    this.titleTxt.text = title;
    this.contentTxt.innerHTML = html;
    const text = this.contentTxt.contextHeight;
    const room = Math.max(LEAST_CONTENT, Math.min(MOST_CONTENT, text));
    this.contentTxt.height = text;
    this.contentPanel.height = room;
    this.contentPanel.scrollTo(0, 0);
    this.height = TOP + room + BOTTOM;
    this.hintTxt.y = this.height + HINT_GAP;
  }
}
