import { GoldBodyItemUI } from "./ui/GoldBodyItemUI";

/** What a stage gives once, and whether it has been reached. */
export class GoldBodyItem extends GoldBodyItemUI {
  override setData(data: readonly [isReached: boolean, text: string] | null): void {
    super.setData(data);
    if (!data) return;
    const [isReached, text] = data;
    this.bonusTxt.text = text;
    this.bonusTxt.color = isReached ? "#2be45c" : "#b8bfc9";
    this.doneImg.visible = isReached;
  }
}
