/*
 * Fills a small box with a rune's name and, if asked, its attributes, and sizes the box to the
 * lines shown.
 */
import { AttrUtil } from "../common/AttrUtil";
import { getColorById, getNameById } from "../common/items";
import { RuneRefineCfg } from "../config/itemTables";
import { RuneAttrBoxUI } from "./ui/RuneAttrBoxUI";

const [HEAD, LINE] = [38, 22];

export class RuneAttrBox extends RuneAttrBoxUI {
  /** Shows a rune with at most two attributes; without one the box hides. */
  show(runeId: number, withAttrs = false): void {
    this.visible = runeId > 0;
    if (runeId <= 0) return;
    const attrs = withAttrs ? (RuneRefineCfg.instance.getCfgById(runeId)?.attrs ?? []).slice(0, 2) : [];
    this.nameTxt.text = getNameById(runeId);
    this.nameTxt.color = getColorById(runeId);
    // Goes over both lines even when there are fewer attributes, so that no text of an earlier
    // rune remains.
    for (const [i, text] of [this.attr1, this.attr2].entries()) {
      const attr = attrs[i];
      text.text = attr ? AttrUtil.getResultByAttr(attr).join("：") : "";
    }
    // Without attributes the height is 38, with two it is 38 + 2 * 22 = 82.
    this.bgImg.height = this.height = HEAD + LINE * attrs.length;
  }
}
