import type { CompArtFontVO } from "../resultData";
import { CompArtFontUI } from "../ui/CompArtFontUI";

export class CompArtFont extends CompArtFontUI {
  setData({ text }: CompArtFontVO): void {
    this.artTxt.text = text;
  }
}
