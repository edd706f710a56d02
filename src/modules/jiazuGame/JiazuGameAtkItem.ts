/*
 * Shows one line of match news, an icon followed by html, on a ground as wide as its text.
 */
import { JiazuGameAtkItemUI } from "./ui/JiazuGameAtkItemUI";

const MARGIN = 20;

export class JiazuGameAtkItem extends JiazuGameAtkItemUI {
  protected override initialize(): void {
    super.initialize();
    this.mouseEnabled = false;
    Object.assign(this.logTex.style, { fontSize: 20, color: "#ffffff", align: "right" });
  }

  /**
   * The html is inserted as it comes, so callers escape player names first. The width is read
   * after the text is set, since it depends on it: 200 px of text give a ground of 220.
   */
  show(icon: string, html: string): void {
    this.logTex.innerHTML = `<img src="${icon}" style="width:30px;height:30px"/>${html}`;
    this.logImg.width = this.logTex.contextWidth + MARGIN;
  }
}
