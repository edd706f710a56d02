import type { AlertParams } from "./openAlert";
import { ToAppDialogUI } from "./ui/ToAppDialogUI";

/** How the game's app is got, and what it brings. */
export class ToAppDialog extends ToAppDialogUI {
  protected override setOpenParam(items: AlertParams[900812] | null): void {
    if (!items) return;
    this.m_spAward.repeatX = items.length;
    this.m_spAward.array = items;
  }
}
