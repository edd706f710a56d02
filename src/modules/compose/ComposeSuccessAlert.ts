/*
 * Shows one made item: the param's item id becomes a gains record with count 1.
 */
import { ComposeSuccessAlertUI } from "./ui/ComposeSuccessAlertUI";

/** The piece that has been composed. */
export class ComposeSuccessAlert extends ComposeSuccessAlertUI {
  protected override setOpenParam(param: readonly [itemId: number, remark: string] | null): void {
    if (param) this.gains.show([[param[0], 1, 0, null]]);
  }
}
