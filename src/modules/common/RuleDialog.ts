/*
 * Shows a title and a long text in a panel that scrolls, and fits the dialog to the text. The text
 * goes in first, because its measured height decides the panel, the border, the dialog and the
 * hint below it, in that order.
 */
import type { RuleParam } from "./alerts";
import { CommonRuleTxtAlertUI } from "./ui/CommonRuleTxtAlertUI";

const AROUND = 20;
const BELOW = 34;
const LEAST_CONTENT = 160;
const MOST_CONTENT = 760;
const HINT_GAP = 20;

/** A long text with a title: rules and agreements. */
export class RuleDialog extends CommonRuleTxtAlertUI {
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
    // A text of 100 still gets 160, one of 900 gets 760 and is scrolled.
    const room = Math.max(LEAST_CONTENT, Math.min(MOST_CONTENT, text));
    this.contentTxt.height = text;
    this.m_panel.height = room;
    // The last reader may have left the panel scrolled down.
    this.m_panel.scrollTo(0, 0);
    // A panel of 160 gets a border of 200, 20 more above and below.
    this.borderImg.height = room + 2 * AROUND;
    this.height = this.borderImg.y + this.borderImg.height + BELOW;
    this.hintTxt.y = this.height + HINT_GAP;
  }
}
