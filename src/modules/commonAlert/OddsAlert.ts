/*
 * Lists groups of odds, one OddsRow for each; a null parameter empties the list, and each new
 * parameter scrolls it back to the top.
 */
import { OddsRow } from "./OddsRow";
import type { AlertParams } from "./openAlert";
import { OddsAlertUI } from "./ui/OddsAlertUI";

/** What a draw can bring, and how likely. */
export class OddsAlert extends OddsAlertUI {
  protected override initialize(): void {
    super.initialize();
    this.list.itemRender = OddsRow;
    this.list.spaceY = 4;
  }

  protected override setOpenParam(groups: AlertParams[902209] | null): void {
    this.list.datas = groups ?? [];
    this.list.scrollTo(0);
  }
}
