/*
 * Draws one attribute as a name and a value, the name letter by letter so that the gaps can be
 * stretched. The value is placed from where the last letter really ends.
 */
import { Text } from "../../engine/text/Text";
import { type AttrLine, AttrUtil } from "./AttrUtil";
import { CommonAttributeItemUI } from "./ui/CommonAttributeItemUI";

const LETTER = 28;
const NARROW = 14;
const GAP = 10;

/** An attribute whose name fills its column from edge to edge, however many letters it has. */
export class CommonAttributeItem extends CommonAttributeItemUI {
  private readonly letters: Text[] = [];

  override setData(line: AttrLine | null): void {
    super.setData(line);
    if (!line) return;
    const [name, value] = AttrUtil.getResultByAttr(line);
    this.nextTex.x = this.write([...name]);
    this.attrValue.x = this.nextTex.x + this.nextTex.width + GAP;
    this.attrValue.text = value;
    this.attrValue.color = line[2] ?? "#ffffff";
  }

  /** Answers where the name ends. */
  private write(name: readonly string[]): number {
    // A row can be given new data, so the letters of the last name have to go first.
    for (const letter of this.letters.splice(0)) letter.destroy();
    const width = name.reduce((sum, letter) => sum + (/[A-Z]/.test(letter) ? NARROW : LETTER), 0);
    // Four wide letters in a column of 160 take 112, and the other 48 make three gaps of 16. A
    // name too long gets no gap instead of a negative one, and a single letter doesn't divide by
    // 0.
    const gap = Math.max(0, Math.floor((this.attrName.width - width) / Math.max(1, name.length - 1)));
    let x = 0;
    let end = 0;
    for (const letter of name) {
      const text = new Text();
      text.text = letter;
      text.font = "SimHei";
      text.fontSize = LETTER;
      text.color = "#b8bfc9";
      text.valign = "middle";
      text.height = this.height;
      text.x = x;
      this.letters.push(this.attrName.addChild(text));
      end = x + text.width;
      x = end + gap;
    }
    return end;
  }
}
