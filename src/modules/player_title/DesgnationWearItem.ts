/*
 * Shows the picture of a title and marks the one that is worn. The mark is worked out in setData,
 * so it follows curWearId when the row is given its data again.
 */
import type { RowOf } from "../../../content/table";
import { PlayerTitleModel } from "./PlayerTitleModel";
import { DesgnationWearItemUI } from "./ui/DesgnationWearItemUI";

/** A title to show in the chat. */
export class DesgnationWearItem extends DesgnationWearItemUI {
  override setData(row: RowOf<"designation"> | null): void {
    super.setData(row);
    this.titleImg.skin = row?.picture ? `resources/icon/designation/${row.picture}.png` : "";
    this.chosenImg.visible = !!row && row.id === PlayerTitleModel.instance.curWearId;
  }
}
