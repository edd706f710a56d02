import type { AttrPair } from "../../utils/attr/attributes";
import { type AttrLine, AttrUtil, calcAttr } from "../common/AttrUtil";
import { AttributeCellUI, FivewalkGroupDialogUI } from "./ui/growthDialogs";

class AttributeCell extends AttributeCellUI {
  override setData(attr: AttrLine | null): void {
    super.setData(attr);
    if (attr) [this.nameTex.text, this.valueTex.text] = AttrUtil.getResultByAttr(attr);
  }
}

/** All that seals or an array give. */
export class FivewalkGroupDialog extends FivewalkGroupDialogUI {
  protected override initialize(): void {
    super.initialize();
    this.list.cell = AttributeCell;
    this.compSHenjia.setShowBtnAtt(false);
  }

  protected override setOpenParam([attrs, power]: readonly [attrs: readonly AttrPair[], power: number]): void {
    this.list.array = calcAttr([], attrs).sort(([a], [b]) => a - b);
    this.emptyTex.visible = attrs.length === 0;
    this.compSHenjia.setValue(power);
  }
}
