/*
 * Sets class 1 before the base class reads its recipes.
 */
import { ComposePanel } from "./ComposePanel";

export class RuneComposePanel extends ComposePanel {
  protected override initialize(): void {
    this._panelType = 1;
    super.initialize();
  }
}
