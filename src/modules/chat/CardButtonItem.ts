/*
 * Shows a button with icon and name and colours the name by selection. Both setters set the
 * colour, so it stays right whichever is called last.
 */
import { type CardButton, CardButtonUI } from "./ui/CardButtonUI";

const [CHOSEN, OTHER] = ["#faef9f", "#df6363"];

/** Leads to one side of another player. */
export class CardButtonItem extends CardButtonUI {
  override setData(button: CardButton | null): void {
    super.setData(button);
    this.imgIcon.skin = button?.icon ?? "";
    this.txtName.text = button?.name ?? "";
    this.txtName.color = this.selected ? CHOSEN : OTHER;
  }

  override setSelected(value: boolean): void {
    super.setSelected(value);
    this.txtName.color = value ? CHOSEN : OTHER;
  }
}
