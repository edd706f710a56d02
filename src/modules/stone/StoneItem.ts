/*
 * Draws one row of the dialog's gem list from a GemChoice: icon, name with count, up to four
 * attributes and the marks that recommend it. StoneDialog works out the comparison with the gem in
 * the pit, so the row only reads its flags.
 */
import { AttrUtil } from "../common/AttrUtil";
import { getColorById, getNameById, setItemIcon } from "../common/items";
import { ItemStoneCfg } from "../config/itemTables";
import type { ItemRecord } from "../player/messages";
import { StoneItemUI } from "./ui/StoneItemUI";

export interface GemChoice {
  readonly record: ItemRecord;
  /** The pit holds a gem already. */
  readonly replaces: boolean;
  readonly isBetter: boolean;
}

/** A gem of the bag that fits a pit. */
export class StoneItem extends StoneItemUI {
  override setData(choice: GemChoice | null): void {
    super.setData(choice);
    if (!choice) return;
    const { record, replaces, isBetter } = choice;
    const [id, count] = record;
    setItemIcon(this.iconImg, id);
    this.nameTxt.text = `${getNameById(id)} ×${count}`;
    this.nameTxt.color = getColorById(id);
    const attrs = ItemStoneCfg.instance.getItemCfgById(id)?.attrs ?? [];
    const names = [this.typeTxt_1, this.typeTxt_2, this.typeTxt_3, this.typeTxt_4];
    const values = [this.valueTxt_1, this.valueTxt_2, this.valueTxt_3, this.valueTxt_4];
    for (const [i, nameTxt] of names.entries()) {
      const attr = attrs[i];
      const [name, value] = attr ? AttrUtil.getResultByAttr(attr) : ["", ""];
      nameTxt.text = name;
      const valueTxt = values[i];
      if (valueTxt) valueTxt.text = attr ? `+${value}` : "";
    }
    this.arrImg.visible = replaces && isBetter;
    // The list comes sorted with the best gem first, so the first row alone can carry the dot, and
    // only if it fills an empty pit or beats the gem there.
    this.dotImg.visible = this.index === 0 && (!replaces || isBetter);
    this.actTxt.text = replaces ? "替换" : "镶嵌";
  }
}
