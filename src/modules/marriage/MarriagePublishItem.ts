/*
 * Shows one tag as a word on its ground, with the tick hidden at first; null or 0 leaves the cell
 * blank.
 */
import { tagGround, tagText } from "./tags";
import { MarriagePublishItemUI } from "./ui/MarriagePublishItemUI";

/** A word by which players describe themselves. */
export class MarriagePublishItem extends MarriagePublishItemUI {
  override setData(tag: number | null): void {
    super.setData(tag);
    this.gou.visible = false;
    this.txt.text = tag ? tagText(tag) : "";
    this.bg.skin = tag ? tagGround(tag) : "";
  }
}
