import { Text } from "../../engine/text/Text";
import { Box } from "../../engine/ui/Box";

const STEP = 24.5;
const LINE = 37;
const WIDTH = 490;
/** A long letter should be read, not waited for. */
const AT_ONCE = 10;

/** A text that comes letter by letter. */
export class Letter extends Box {
  private readonly letters: Text[] = [];
  private shown = 0;

  write(text: string): void {
    this.clear();
    let [x, y] = [0, 0];
    for (const char of text) {
      const letter = new Text();
      Object.assign(letter, { font: "SimHei", fontSize: 24, bold: true, color: "#ffffff", text: char, visible: false });
      this.letters.push(this.addChild(letter.pos(x, y)));
      x += STEP;
      if (x > WIDTH) [x, y] = [0, y + LINE];
    }
    this.height = y + LINE;
  }

  /** Answers whether more is to come. */
  reveal(): boolean {
    for (const letter of this.letters.slice(this.shown, this.shown + AT_ONCE)) letter.visible = true;
    this.shown += AT_ONCE;
    return this.shown < this.letters.length;
  }

  clear(): void {
    for (const letter of this.letters.splice(0)) letter.destroy();
    this.shown = 0;
    this.height = 0;
  }
}
