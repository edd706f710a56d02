import { CompTitleItemUI } from "../ui/CompTitleItemUI";

/** The heading of a section. */
export class CompTitleItem extends CompTitleItemUI {
  setData(text: string): void {
    this.lineTxt.text = text;
  }
}
