/*
 * Shows a notice as HTML, centred when it is short and scrollable when it is long. Whether the
 * second button leads to the ranks is decided once, at the opening; the text can be replaced later
 * through `content`.
 */
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { rankFacts, SPRINT_RANKS } from "../main/rankFacts";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { CommonNoticeTxtAlertUI } from "./ui/CommonNoticeTxtAlertUI";

const RANKING = 125;
const ROOM = 220;
/**
 * Places for the OK button: beside the other button, or alone.
 */
const [BESIDE, ALONE] = [93, 191];

/** A notice; while the sprint ranks run, it leads there too. */
export class CommonNoticeTxtAlert extends CommonNoticeTxtAlertUI {
  protected override initialize(): void {
    super.initialize();
    const { style } = this.contentTxt;
    style.fontFamily = "SimHei";
    style.fontSize = 24;
    style.leading = 4;
    style.align = "center";
    this.contentTxt.color = "#ffffff";
    this.okBtn.on("click", this, this.close);
    this.goBtn.on("click", this, this.goHandler);
  }

  protected override setOpenParam(html: string | null): void {
    this.content = html ?? "";
    this.goBtn.visible = rankFacts.isSprintOnShow();
    this.okBtn.x = this.goBtn.visible ? BESIDE : ALONE;
  }

  set content(html: string) {
    this.contentTxt.innerHTML = html;
    // The height can be measured only after the new text is in.
    const { contextHeight } = this.contentTxt;
    this.contentTxt.height = contextHeight;
    // A text 100 high starts at 60; one higher than 220 starts at the top instead of above it.
    this.contentTxt.y = Math.max(0, (ROOM - contextHeight) >> 1);
    this.htmlPanel.scrollTo(0, 0);
  }

  private goHandler(): void {
    const functions = FuncOpenModel.instance;
    // While the function is closed its tip is shown and the notice stays open.
    if (!functions.getFuncIsOpen(SPRINT_RANKS)) {
      SystemNoticeManager.instance.addNotice(functions.getFuncOpenTipById(SPRINT_RANKS), true);
      return;
    }
    WindowManager.instance.openByActionId(RANKING);
    this.close();
  }
}
