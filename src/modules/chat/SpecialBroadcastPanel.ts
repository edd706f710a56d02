import { chatFacts } from "./facts";
import { SpecialBroadcastPanelUI } from "./ui/SpecialBroadcastPanelUI";

const NOTICE_LAYER = 5;
/** Below the card of a boss that has fallen, whose news often comes with it. */
const TOP = 440;
const SHOWN_MS = 3000;
/** As long as others wait. */
const HURRIED_MS = 1200;
const MOST_WAITING = 5;

/** News in the middle of the screen: its parameter is the HTML. What comes meanwhile waits for its turn. */
export class SpecialBroadcastPanel extends SpecialBroadcastPanelUI {
  private waiting: string[] = [];

  protected override initialize(): void {
    super.initialize();
    this.layer = NOTICE_LAYER;
    const { style } = this.html;
    style.align = "center";
    style.valign = "middle";
    style.fontSize = 28;
    style.bold = true;
    style.color = "#fff3d6";
    style.stroke = 3;
    style.strokeColor = "#1c0d08";
    this.html.on("linkTap", null, (target: string) => chatFacts.followLink(target));
  }

  protected override setOpenParam(html: string | null): void {
    if (!html) return;
    this.waiting.push(html);
    this.waiting = this.waiting.slice(-MOST_WAITING);
    if (this.displayedInStage && this.waiting.length === 1) this.timerOnce(HURRIED_MS, this, this.showNext);
  }

  override onOpened(): void {
    super.onOpened();
    this.showNext();
  }

  protected override onCloseed(): void {
    this.clearTimer(this, this.showNext);
    this.waiting = [];
    super.onCloseed();
  }

  private showNext(): void {
    const html = this.waiting.shift();
    if (html === undefined) {
      this.close();
      return;
    }
    this.html.innerHTML = html;
    this.rise({ top: TOP + 40, alpha: 0.2 }, { top: TOP, alpha: 1 }, 180);
    this.timerOnce(this.waiting.length > 0 ? HURRIED_MS : SHOWN_MS, this, this.showNext);
  }
}
