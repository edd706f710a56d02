/*
 * Writes a name and its value into two texts, and empties both for a null row.
 */
import { InfoLineUI, type InfoRow } from "./ui/InfoLineUI";

/** A fact about another player. */
export class InfoLine extends InfoLineUI {
  override setData(row: InfoRow | null): void {
    super.setData(row);
    [this.nameTxt.text, this.valueTxt.text] = row ?? ["", ""];
  }
}
