/*
 * Puts the record badge just behind the centred text; the text must be set first, because its
 * width decides the place.
 */
import type { CompArtFontVO } from "../resultData";
import { CompArtFontUI } from "../ui/CompArtFontUI";

const GAP = 12;

export class CompArtFont extends CompArtFontUI {
  setData({ text, isRecord }: CompArtFontVO): void {
    this.artTxt.text = text;
    this.recordImg.visible = isRecord;
    this.recordImg.x = (this.width + this.artTxt.width) / 2 + GAP;
  }
}
