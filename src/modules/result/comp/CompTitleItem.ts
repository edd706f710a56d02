import { CompTitleItemUI } from "../ui/CompTitleItemUI";

const LINE = 600;
/** The line leaves room for so long a text. */
const ROOM = 104;

/** The heading of a section. */
export class CompTitleItem extends CompTitleItemUI {
  setData(text: string): void {
    this.lineTxt.text = text;
    this.lineImg.width = LINE + Math.max(0, this.lineTxt.textWidth - ROOM);
  }
}
