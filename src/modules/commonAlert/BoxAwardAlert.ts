import { ItemRow } from "./ItemRow";
import type { AlertParams } from "./openAlert";

/** What lay in a box. */
export class BoxAwardAlert extends ItemRow {
  protected override setOpenParam(param: AlertParams[900819] | null): void {
    if (param) this.show(...param);
  }
}
