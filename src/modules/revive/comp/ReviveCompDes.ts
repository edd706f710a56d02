/*
 * Shows the rules as HTML in the bottom row of the dialog.
 */
import { BOTTOM, type ReviveComp } from "../ReviveComp";
import { ReviveCompDesUI } from "../ui/ReviveCompDesUI";

export class ReviveCompDes extends ReviveCompDesUI implements ReviveComp<string> {
  getLayer(): number {
    return BOTTOM;
  }

  setData(rules: string): void {
    const { style } = this.ruleTxt;
    style.fontSize = 22;
    style.leading = 8;
    style.color = "#cfd5dc";
    this.ruleTxt.innerHTML = rules;
    // Read after the text is set, so that the row is as high as the rules need.
    this.height = this.ruleTxt.contextHeight;
  }
}
