/*
 * Writes the name of a group and its attributes in two columns, then sets its own height to fit
 * them. The texts are made anew for each group, so the old ones are destroyed first, even when no
 * group follows.
 */
import { Text } from "../../engine/text/Text";
import { AttrUtil } from "./AttrUtil";
import type { AttrGroup, GroupLine } from "./attrGroups";
import { CommonMagicPositionItemUI } from "./ui/CommonMagicPositionItemUI";

const COLUMNS = 2;
const LEFT = 24;
const LINE = 42;
const HEAD = 60;
const FOOT = 14;
/** Where values begin, as a share of their column: the longest names have six letters. */
const VALUE_AT = 0.6;

/** The name of a group and its attributes, two on a line. */
export class CommonMagicPositionItem extends CommonMagicPositionItemUI {
  private readonly texts: Text[] = [];

  override setData(group: AttrGroup | null): void {
    super.setData(group);
    for (const text of this.texts.splice(0)) text.destroy();
    if (!group) return;
    this.txtTitle.text = group.gname;
    // Only the number 0 is left out; a value given as a string stays, even "0".
    const shown = group.noFilter ? group.datas : group.datas.filter(([, value]) => value !== 0);
    const left = group.posX ?? LEFT;
    const width = (this.width - left - LEFT) / COLUMNS;
    for (const [i, line] of shown.entries()) {
      // Lines fill from left to right: the fourth, with i = 3, goes to the right column at y 42.
      this.write(line, left + (i % COLUMNS) * width, Math.floor(i / COLUMNS) * LINE, width);
    }
    // Three attributes need two lines, so the height is 60 + 84 + 14 = 158.
    this.height = HEAD + Math.ceil(shown.length / COLUMNS) * LINE + FOOT;
  }

  private write([attrId, value, colour = "#ffffff"]: GroupLine, x: number, y: number, width: number): void {
    const [name, amount] = AttrUtil.getResultByAttr([attrId, Number(value)]);
    this.add(name, "#b8bfc8", x, y);
    // A string is shown as it stands; only numbers take the form that `AttrUtil` gives them.
    this.add(typeof value === "string" ? value : amount, colour, x + width * VALUE_AT, y);
  }

  private add(words: string, colour: string, x: number, y: number): void {
    const text = new Text();
    text.text = words;
    text.fontSize = 24;
    text.color = colour;
    text.pos(x, y);
    this.texts.push(this.lines.addChild(text));
  }
}
