import type { ActivityIconItem } from "./ActivityIconItem";
import { FirstPayTipUI } from "./ui/FirstPayTipUI";

/** The bubble above the entry of the first payment; there only with it. */
export class FirstPayTip extends FirstPayTipUI {
  setPayBtn(button: ActivityIconItem | null): void {
    this.visible = !!button?.displayedInStage;
    if (button) this.pos(button.x + 8, button.y - this.height * this.scaleY);
  }
}
