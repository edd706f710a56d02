/*
 * Draws attribute rows: the name and format come from the attribute's config, the numbers from the
 * row.
 */
import { List } from "../../engine/ui/List";
import { bigNumToString } from "../common/numbers";
import { AttrItemCfg } from "../config/AttrItemCfg";
import type { CompAttrListItemVO } from "./CompAttrListItemVO";
import { CompAttListUI } from "./ui/CompAttListUI";

class AttrRow extends CompAttListUI {
  override setData(row: CompAttrListItemVO | null): void {
    super.setData(row);
    if (!row) return;
    const attribute = AttrItemCfg.instance.getCfgById(row.id);
    // Shares are kept as fractions: 0.125 is passed on as 12.5 and gets a percent sign. Other
    // values, and those without a config, are rounded to whole numbers.
    const written = (value: number): string =>
      attribute?.isShare ? `${bigNumToString(value * 100, true, 2)}%` : bigNumToString(Math.round(value));
    this.txtName.text = attribute?.name ?? "";
    this.txtValue.text = written(row.value);
    // A next value of 0 means there is no rise to show.
    this.goArrow.visible = this.txtNextValue.visible = row.nextValue !== 0;
    this.txtNextValue.text = written(row.nextValue);
  }
}

/** Attributes with what they rise to. Its screen sets the columns, the rows and, as `array`, the data. */
export class CompAttrList extends List {
  protected override initialize(): void {
    super.initialize();
    this.cell = AttrRow;
  }
}
