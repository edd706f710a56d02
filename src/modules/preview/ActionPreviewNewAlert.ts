import type { NewFunction } from "./actionPreviewCtrl";
import { ActionPreviewNewAlertUI } from "./ui/ActionPreviewNewAlertUI";

const SHOWN_MS = 1500;
const FUNCTION_GROUND = "common/img_common_huode01.png";

/** Shows a function that has just opened, then hands its icon's place to whoever lets it fly on. */
export class ActionPreviewNewAlert extends ActionPreviewNewAlertUI {
  private content: NewFunction | null = null;

  protected override initialize(): void {
    super.initialize();
    // Play goes on below.
    this.isModal = false;
    this.closeOnSide = false;
  }

  protected override setOpenParam(content: NewFunction | null): void {
    this.clearTimer(this, this.endShow);
    this.content = content;
    if (!content) return;
    const { icon, nameText = "", nameIcon = "", bg } = content;
    this.actionImg.skin = icon;
    this.actionNameTxt.text = nameText;
    this.actionNameImg.skin = nameText ? "" : nameIcon;
    // A ground of its own brings its own words.
    this.headTxt.visible = !bg;
    this.actionBg.skin = bg || FUNCTION_GROUND;
    this.timerOnce(SHOWN_MS, this, this.endShow);
  }

  protected override removeListeners(): void {
    this.clearTimer(this, this.endShow);
    super.removeListeners();
  }

  override close(type?: string): void {
    const content = this.content;
    this.content = null;
    const from = this.actionImg.localToGlobal({ x: 0, y: 0 });
    super.close(type);
    if (content) content.closeFunc?.(content, from);
  }

  private endShow(): void {
    this.close();
  }
}
