/*
 * Writes two values and colours the larger green, the smaller red and equal ones white. The
 * colours come from the raw numbers, not from the written texts.
 */
import { type Compared, ComparisonRowUI } from "./ui/ComparisonRowUI";

const [MORE, LESS, SAME] = ["#2be45c", "#ff7462", "#ffffff"];

/** Who of two players has more of something. */
export class ComparisonRow extends ComparisonRowUI {
  override setData(row: Compared | null): void {
    super.setData(row);
    // For null, the texts and colours are not touched here.
    if (!row) return;
    const { name, own, other, write } = row;
    this.nameTxt.text = name;
    this.ownTxt.text = write(own);
    this.otherTxt.text = write(other);
    this.ownTxt.color = own > other ? MORE : own < other ? LESS : SAME;
    this.otherTxt.color = other > own ? MORE : other < own ? LESS : SAME;
  }
}
