import type { RowOf } from "../../../content/table";
import { fillSlots } from "../item/fillSlots";
import { LadderGradeAwardItemUI } from "./ui/LadderGradeAwardItemUI";

/** What reaching a grade brings. */
export class LadderGradeAwardItem extends LadderGradeAwardItemUI {
  override setData(row: RowOf<"tianti"> | null): void {
    super.setData(row);
    if (!row) return;
    this.icon.skin = row.icon;
    this.gradeTxt.text = row.name;
    const { item1, item2, item3, item4, item5, item6 } = this;
    fillSlots([item1, item2, item3, item4, item5, item6], row.promotion);
  }
}
