/*
 * Asks for a line of text and hands it to the callback that came with the parameters. confirm
 * first lets refusalOf check the text: a refusal is shown as a notice and leaves the dialog open
 * with the text in it, while an accepted text is handed over before the dialog closes.
 */
import { StringUtils } from "../common/StringUtils";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import type { AlertParams } from "./openAlert";
import { SetInputWordAlertUI } from "./ui/SetInputWordAlertUI";

/** Asks for a line of text. */
export class SetInputWordAlert extends SetInputWordAlertUI {
  private entered: ((text: string) => void) | null = null;
  private limit = 0;

  protected override initialize(): void {
    super.initialize();
    this.btn.on("click", this, this.confirm);
  }

  set title(text: string) {
    this.titleTxt.text = text;
  }

  protected override setOpenParam(param: AlertParams[900817] | null): void {
    if (!param) return;
    const [title, prompt, entered, limit = 0] = param;
    this.title = title;
    this.inputTxt.prompt = prompt;
    this.inputTxt.text = "";
    this.entered = entered;
    this.limit = limit;
  }

  private confirm(): void {
    const { text } = this.inputTxt;
    const refusal = this.refusalOf(text);
    if (refusal) {
      SystemNoticeManager.instance.addNotice(refusal, true);
      return;
    }
    this.entered?.(text);
    this.close();
  }

  /**
   * An empty answer means the text is accepted. A limit of 0 allows every length; otherwise length
   * counts UTF-16 units, so that many emoji count as 2.
   */
  private refusalOf(text: string): string {
    if (!text) return "输入内容不能为空";
    if (!StringUtils.isAllowed(text)) return "包含非法字符";
    return this.limit > 0 && text.length > this.limit ? `最多输入${this.limit}个字符` : "";
  }
}
