/*
 * Shows one attribute of a sect with its value and, if there is a higher one to come, the gain.
 */
import { AttrItemCfg } from "../config/AttrItemCfg";
import { valueText } from "../widgets/RefineAttriItem";
import { type SectAttr, SixSectsAttriItemUI } from "./ui/SixSectsAttriItemUI";

export class SixSectsAttriItem extends SixSectsAttriItemUI {
  override setData(attr: SectAttr | null): void {
    super.setData(attr);
    if (!attr) return;
    const [attrId, value, next] = attr;
    // A `next` of 0 means no gain, not a loss: 100 with next 130 gives 30, with next 0 gives 0.
    const gain = next > 0 ? next - value : 0;
    this.keyTxt.text = ` ${AttrItemCfg.instance.getCfgById(attrId)?.name ?? ""}`;
    this.valueTxt.text = `+${valueText([attrId, value])}`;
    this.addImg.visible = gain > 0;
    this.addTxt.text = gain > 0 ? `+${valueText([attrId, gain])}` : "";
  }
}
