/*
 * Shows texts, items and a button for a sweep. Opening stores the callback, and the button closes
 * the dialog before it calls it.
 */
import { styleText } from "../itemTip/comp/TipPart";
import type { AlertParams } from "./openAlert";
import { CommonSaodangAlertUI } from "./ui/CommonSaodangAlertUI";

const MOST_COLUMNS = 5;

/** Says what a sweep costs and brings before it is made. */
export class CommonSaodangAlert extends CommonSaodangAlertUI {
  private sweep: (() => void) | null = null;

  protected override initialize(): void {
    super.initialize();
    for (const text of [this.txtHtmlTitle, this.txtHtmlDesc, this.txtHtmlBottom]) {
      styleText(text, "#ffffff", 24);
      text.style.align = "center";
    }
    this.okBtn.on("click", this, this.confirm);
  }

  /**
   * A setter alone: the title can be changed from outside but not read back.
   */
  set title(text: string) {
    this.titleTxt.text = text;
  }

  protected override setOpenParam(param: AlertParams[900818] | null): void {
    if (!param) return;
    // The last entry is itself a pair of callback and label; either may be left out, but the pair
    // must be there.
    const [title, top, description, bottom, items, [sweep = null, label]] = param;
    this.title = title;
    this.txtHtmlTitle.innerHTML = top;
    this.txtHtmlDesc.innerHTML = description;
    this.txtHtmlBottom.innerHTML = bottom;
    this.txtLblOkay.text = label ?? "扫荡";
    this.sweep = sweep;
    // Three items make three columns, eight make five and a second row.
    this.list.repeatX = Math.min(MOST_COLUMNS, items.length);
    this.list.array = items;
    this.list.scrollTo(0);
  }

  private confirm(): void {
    this.close();
    this.sweep?.();
  }
}
