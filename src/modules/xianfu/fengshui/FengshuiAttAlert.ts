/*
 * Fills the dialog with twelve lines, 66 apart, and gives each its place as type, from which the
 * line finds its slot.
 */
import { FengshuiAttItem } from "./FengshuiAttItem";
import { FengshuiAttAlertUI } from "./ui/FengshuiAttAlertUI";

const LINES = 12;
const STEP = 66;

/** What all decorations of the estate do together. */
export class FengshuiAttAlert extends FengshuiAttAlertUI {
  protected override initialize(): void {
    super.initialize();
    for (let i = 0; i < LINES; i++) {
      const line = FengshuiAttItem.create();
      line.type = i;
      line.pos(0, i * STEP);
      this.lineBox.addChild(line);
    }
  }
}
