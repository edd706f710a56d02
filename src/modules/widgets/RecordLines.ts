import { HTMLDivElement } from "../../engine/html/HTMLDivElement";
import { Panel } from "../../engine/ui/Panel";

const GAP = 8;

/** Lines of HTML below each other, as high as their text wraps; more than fit are scrolled. */
export class RecordLines extends Panel {
  fontSize = 20;
  color = "#b8bfc9";
  private readonly lines: HTMLDivElement[] = [];

  protected override initialize(): void {
    super.initialize();
    this.vScrollBarSkin = "";
  }

  /** The newest first, as their owner hands them over. */
  set texts(html: readonly string[]) {
    for (const line of this.lines.splice(html.length)) line.destroy();
    let y = 0;
    for (const [i, text] of html.entries()) {
      const line = (this.lines[i] ??= this.addChild(new HTMLDivElement()));
      Object.assign(line.style, { fontSize: this.fontSize, color: this.color, wordWrap: true, leading: 4 });
      line.width = this.width;
      line.innerHTML = text;
      line.height = line.contextHeight;
      line.pos(0, y);
      y += line.height + GAP;
    }
  }
}
