/*
 * Shows one attribute as a name and a value text; null empties both, so a reused item keeps
 * nothing of its former attribute.
 */
import type { AttrPair } from "../../utils/attr/attributes";
import { AttrUtil } from "../common/AttrUtil";
import { BeastAttriItemUI } from "./ui/BeastAttriItemUI";

/** One attribute with its value. */
export class BeastAttriItem extends BeastAttriItemUI {
  override setData(attr: AttrPair | null): void {
    super.setData(attr);
    const [name, value] = attr ? AttrUtil.getResultByAttr(attr) : ["", ""];
    this.typeTxt.text = name;
    this.valueTxt.text = value;
  }
}
