/*
 * Sets class 2 before the base class reads its recipes.
 */
import { ComposePanel } from "./ComposePanel";

export class RuneChaiPanel extends ComposePanel {
  protected override initialize(): void {
    this._panelType = 2;
    super.initialize();
  }
}
