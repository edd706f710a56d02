/*
 * Fills the dialog with a title, a power and a list of attributes. Ids given in `listed` fix the
 * lines and their order; otherwise AttrUtil chooses them from the attributes.
 */
import { AttrUtil } from "../common/AttrUtil";
import type { Totals } from "./totals";
import { MagicPetAttrAlertUI } from "./ui/MagicPetAttrAlertUI";

/** All that a growth system gives: its power and its attributes. */
export class MagicPetAttrAlert extends MagicPetAttrAlertUI {
  protected override initialize(): void {
    super.initialize();
    this.powerNum.setShowBtnAtt(false);
  }

  protected override setOpenParam(totals: Totals | null): void {
    const [title, power, attrs, listed] = totals ?? ["", 0, []];
    this.titleTxt.text = title;
    this.powerNum.setValue(power);
    this.attrList.array = listed
      ? listed.map((id) => [id, AttrUtil.getAttrValueByType(id, attrs)] as const)
      : AttrUtil.getAttrShowList(attrs);
    // The dialog may have been scrolled for an earlier, longer list.
    this.attrList.scrollTo(0);
  }
}
