import { HTMLDivElement } from "../../engine/html/HTMLDivElement";
import { timer } from "../../engine/time/Timer";
import { Component } from "../../engine/ui/Component";

/** Pixels that the lines rise in a millisecond. */
const SPEED = 60 / 1000;
const GAP = 8;
/** After a pause, as while the page was hidden, the lines go on from where they were. */
const LONGEST_STEP_MS = 100;

/** Lines of HTML that rise through a field one after the other, over and over, as long as it can be seen. */
export class Ticker extends Component {
  fontSize = 20;
  align: "left" | "center" | "right" = "left";
  private html: readonly string[] = [];
  private next = 0;
  /** From top to bottom. */
  private readonly lines: HTMLDivElement[] = [];
  private readonly spare: HTMLDivElement[] = [];
  private last = 0;

  constructor() {
    super();
    this.mouseEnabled = false;
    this.on("display", this, this.start);
    this.on("undisplay", this, this.stop);
  }

  /** Lines that are on their way stay; the new ones follow them. */
  set texts(html: readonly string[]) {
    this.html = html;
    if (this.displayedInStage) this.start();
  }

  protected override onResize(): void {
    super.onResize();
    this.scrollRect = { x: 0, y: 0, width: this.width, height: this.height };
  }

  protected override onDestroy(): void {
    this.stop();
    for (const line of this.spare.splice(0)) line.destroy();
    super.onDestroy();
  }

  private start(): void {
    if (this.html.length === 0) return;
    this.last = timer.now;
    timer.eachFrame(this, this.rise);
  }

  private stop(): void {
    timer.clear(this, this.rise);
  }

  private rise(): void {
    const way = Math.min(LONGEST_STEP_MS, timer.now - this.last) * SPEED;
    this.last = timer.now;
    for (const line of this.lines) line.y -= way;
    const [first] = this.lines;
    if (first && first.y + first.height <= 0) {
      this.lines.shift();
      first.removeSelf();
      this.spare.push(first);
    }
    const bottom = this.lines.at(-1);
    if (!bottom) this.follow(this.height + GAP);
    else if (bottom.y + bottom.height <= this.height) this.follow(bottom.y + bottom.height + GAP);
  }

  private follow(y: number): void {
    // A shorter list may have come meanwhile.
    if (this.next >= this.html.length) this.next = 0;
    const html = this.html[this.next++];
    if (html === undefined) {
      if (this.lines.length === 0) this.stop();
      return;
    }
    const line = this.spare.pop() ?? new HTMLDivElement();
    Object.assign(line.style, { fontSize: this.fontSize, align: this.align, wordWrap: true });
    line.width = this.width;
    line.innerHTML = html;
    line.height = line.contextHeight;
    line.pos(0, y);
    this.lines.push(this.addChild(line));
  }
}
