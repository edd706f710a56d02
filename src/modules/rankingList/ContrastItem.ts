/*
 * Fills one row from a pair: first the name, then the value.
 */
import { ContrastItemUI } from "./ui/ContrastItemUI";

export class ContrastItem extends ContrastItemUI {
  override setData(part: typeof this.data): void {
    super.setData(part);
    if (!part) return;
    [this.nameTex.text, this.valueTex.text] = part;
  }
}
