/*
 * Shows one strip of html text over an image that is sized to fit it. The setter fills in the text
 * first and measures it afterwards, so the order of its lines matters.
 */
import { layout } from "../../engine/layout/layout";
import { BaseView } from "../core/BaseView";

const [MARGIN, ONE_LINE, LINE, LINES] = [20, 24, 34, 58];

/** A piece of news that runs over the screen. */
export class FivewalkAtkItem extends layout(BaseView, { width: 420, height: 34, mouseEnabled: false }, [
  { type: "Image", var: "logImg", skin: "common/img_common_heidi.png", width: 420, height: 34 },
  { type: "HTMLDivElement", var: "logTex", x: 10, y: 4, width: 400, height: 26, mouseEnabled: false },
]) {
  protected override initialize(): void {
    super.initialize();
    Object.assign(this.logTex.style, { font: "SimHei", fontSize: 24, color: "#ffffff", align: "center", leading: 2 });
  }

  set html(value: string) {
    this.logTex.innerHTML = value;
    // A text 200 wide gives an image of 220, which the next line centres at x 100.
    this.logImg.width = this.logTex.contextWidth + MARGIN;
    this.logImg.x = (this.width - this.logImg.width) / 2;
    const { contextHeight } = this.logTex;
    // A text up to 32 high counts as one line and gets 34. Above that the image is 8 higher than
    // the text, but at least 58: a height of 40 gives 58, and 60 gives 68.
    this.logImg.height = contextHeight > ONE_LINE + 8 ? Math.max(LINES, contextHeight + 8) : LINE;
  }
}
