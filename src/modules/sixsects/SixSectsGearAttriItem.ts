/*
 * Writes one attribute pair as a name and a signed value.
 */
import type { AttrPair } from "../../utils/attr/attributes";
import { AttrItemCfg } from "../config/AttrItemCfg";
import { valueText } from "../widgets/RefineAttriItem";
import { SixSectsGearAttriItemUI } from "./ui/SixSectsGearAttriItemUI";

/** What a piece gives of one attribute. */
export class SixSectsGearAttriItem extends SixSectsGearAttriItemUI {
  override setData(attr: AttrPair | null): void {
    super.setData(attr);
    if (!attr) return;
    // The pair begins with the attribute id; an id without a row leaves only the colon.
    this.keyTxt.text = `${AttrItemCfg.instance.getCfgById(attr[0])?.name ?? ""}：`;
    this.valueTxt.text = `+${valueText(attr)}`;
  }
}
